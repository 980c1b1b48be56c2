namespace QaGameLib.BattleCore;

/// <summary>Shuffles new cards into one deck or both.</summary>
sealed class Kougai : EffectBase
{
    internal override int DeckSizeChange => Value(2) == 1 ? Value(1) : 0;

    public override void Excute()
    {
        if (Value(2) == 1)
            AddCards(own);
        if (Value(3) == 1)
            AddCards(other);
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(Value(0));

    void AddCards(QaPlayer side)
    {
        for (var i = 0; i < Value(1); i++)
        {
            var card = data.CreateCard(Value(0), side.actor);
            manager.AddTL(new(TL_Type.TOKEN_DECK) { user = side.actor, what = effect.ID, values = [new(card)] });
        }
        side.Shuffle();
    }
}
