namespace QaGameLib.BattleCore;

/// <summary>The targets flee to the hands that they came from.</summary>
sealed class Datto2 : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.ReturnHand();
    }
}
