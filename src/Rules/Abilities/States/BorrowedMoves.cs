namespace QaGameLib.BattleCore;

/// <summary>The unit moves like another soldier type.</summary>
sealed class BorrowedMoves : QaState
{
    internal override Requirement AllowedValues { get; } = new("a soldier type that can move", (data, type) => data.Master.MoveOffsets(type).Length > 0);

    protected override void Begin(int value) => unit.moveRange = master.MoveOffsets(value);

    protected override void Undo() => unit.moveRange = master.MoveOffsets(unit.sdata.attribute);
}
