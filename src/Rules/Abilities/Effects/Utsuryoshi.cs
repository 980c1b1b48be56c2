namespace QaGameLib.BattleCore;

/// <summary>Adds a random card from a list to the hand.</summary>
sealed class Utsuryoshi : EffectBase
{
    const int MaxExplainedCards = 3;

    public override void Excute()
    {
        if (master.SummonList(Value(0)) is { Length: > 0 } cards)
            own.TokenDraw(data.CreateCard(data.Shuffle([.. cards])[0], user.owner));
    }

    public override IEnumerable<IStaticData> Dependency()
    {
        int[] cards = [.. master.SummonList(Value(0)).Where(id => id > 0)];
        return cards.Length > MaxExplainedCards ? [] : Cards(cards);
    }
}
