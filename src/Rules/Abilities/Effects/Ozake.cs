namespace QaGameLib.BattleCore;

/// <summary>Locks some of the side's own points in its next turn.</summary>
sealed class Ozake : EffectBase
{
    public override void Excute()
    {
        own.lockpp = Value(0);
        Report(Live([user]));
    }
}
