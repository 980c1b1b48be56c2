namespace QaGameLib.BattleCore;

/// <summary>The side whose turn it is draws a card for each target.</summary>
sealed class Shoshu : EffectBase
{
    public override void Excute()
    {
        foreach (var _ in Targets())
            data.currentPlayer.CardDraw();
    }
}
