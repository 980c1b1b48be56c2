namespace QaGameLib.BattleCore;

/// <summary>Guard: the unit takes its leader's damage. A leader can't guard itself.</summary>
sealed class Keigo : QaState
{
    internal override EffectNeeds Needs => EffectNeeds.NoLeaderTarget;
}
