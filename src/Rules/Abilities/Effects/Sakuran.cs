namespace QaGameLib.BattleCore;

/// <summary>Prevents the opponent from calling formations in their next turn.</summary>
sealed class Sakuran : EffectBase
{
    public override void Excute() => other.sealFormation = true;
}
