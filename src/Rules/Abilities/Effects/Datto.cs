namespace QaGameLib.BattleCore;

/// <summary>Returns the targets to a hand: that of the user's side, its opponent's, or their own.</summary>
sealed class Datto : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
        {
            unit.owner = Value(0) switch
            {
                1 => user.owner,
                2 => user.owner.Reverse(),
                _ => unit.owner,
            };
            unit.ReturnHand();
        }
    }
}
