namespace QaGameLib.BattleCore;

/// <summary>Returns the targets to the hand of the side that they are on.</summary>
sealed class Datto2 : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.ReturnHand();
    }
}
