namespace QaGameLib.BattleCore;

/// <summary>The targets flee to the hand of the side that commands them.</summary>
sealed class Datto2 : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.ReturnHand();
    }
}
