namespace QaGameLib.BattleCore;

/// <summary>Moves some of the targets to the hand.</summary>
sealed class Syoukan : EffectBase
{
    public override void Excute()
    {
        foreach (var card in Targets().Take(Value(0)))
            DrawToHand(card);
    }
}
