namespace QaGameLib.BattleCore;

/// <summary>The unit moves like another soldier type.</summary>
sealed class OtherMoves : QaState
{
    internal override Wanted Value { get; } = new("a soldier type that can move", (data, type) => data.Master.Moves(type).Length > 0);

    protected override void Begin(int value) => unit.moveRange = master.Moves(value);

    protected override void Undo() => unit.moveRange = master.Moves(unit.sdata.attribute);
}
