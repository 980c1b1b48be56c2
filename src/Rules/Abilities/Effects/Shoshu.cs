namespace QaGameLib.BattleCore;

/// <summary>The side on turn draws a card for each target.</summary>
sealed class Shoshu : EffectBase
{
    public override void Excute()
    {
        foreach (var _ in Targets())
            data.currentPlayer.CardDraw();
    }
}
