namespace QaGameLib.BattleCore;

/// <summary>The targets go back to their decks.</summary>
sealed class Refrain : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.ReturnDeck(false);
    }
}
