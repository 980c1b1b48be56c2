namespace QaGameLib.BattleCore;

/// <summary>One card out of a list joins the side's field, by chance.</summary>
sealed class Rikutou : EffectBase
{
    public override void Excute()
    {
        if (master.SummonList(Value(0)) is { Length: > 0 } cards)
            Summon(data.Shuffle([.. cards])[0]);
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(master.SummonList(Value(0)));
}
