namespace QaGameLib.BattleCore;

/// <summary>The unit shoots like another soldier type.</summary>
sealed class BorrowedShots : QaState
{
    internal override Requirement AllowedValues { get; } = new("a soldier type that can shoot", (data, type) => data.Master.ShotOffsets(type).Length > 0);

    protected override void Begin(int value) => unit.indirectAtkRange = master.ShotOffsets(value);

    protected override void Undo() => unit.indirectAtkRange = master.ShotOffsets(unit.sdata.attribute);
}
