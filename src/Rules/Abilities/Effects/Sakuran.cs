namespace QaGameLib.BattleCore;

/// <summary>The other side calls no formation in its next turn.</summary>
sealed class Sakuran : EffectBase
{
    public override void Excute() => other.sealFormation = true;
}
