namespace QaGameLib.BattleCore;

/// <summary>For each copy of one card on the side's field, another card joins it.</summary>
sealed class Hien : EffectBase
{
    public override void Excute()
    {
        var count = own.board.Count(unit => unit.sdata.ID == Value(0));
        for (var i = 0; i < count; i++)
            Summon(Value(1));
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(Value(1));
}
