namespace QaGameLib.BattleCore;

/// <summary>Locks some points of the user's own side in its next turn.</summary>
sealed class Ozake : EffectBase
{
    public override void Excute()
    {
        own.lockpp = Value(0);
        Report(ToValues([user]));
    }
}
