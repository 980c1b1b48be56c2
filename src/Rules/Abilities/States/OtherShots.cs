namespace QaGameLib.BattleCore;

/// <summary>The unit shoots like another soldier type.</summary>
sealed class OtherShots : QaState
{
    internal override Wanted Value { get; } = new("a soldier type that can shoot", (data, type) => data.Master.Shots(type).Length > 0);

    protected override void Begin(int value) => unit.indirectAtkRange = master.Shots(value);

    protected override void Undo() => unit.indirectAtkRange = master.Shots(unit.sdata.attribute);
}
