namespace QaGameLib.BattleCore;

/// <summary>Guard: takes its leader's damage. A leader cannot be its own.</summary>
sealed class Keigo : QaState
{
    internal override EffectNeeds Needs => EffectNeeds.NoLeader;
}
