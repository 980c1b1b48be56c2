namespace QaGameLib.BattleCore;

/// <summary>Summons a random card from a list.</summary>
sealed class Rikutou : EffectBase
{
    public override void Excute()
    {
        if (master.SummonList(Value(0)) is { Length: > 0 } cards)
            SummonOnRandomCell(data.Shuffle([.. cards])[0]);
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(master.SummonList(Value(0)));
}
