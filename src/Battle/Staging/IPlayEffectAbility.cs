namespace Morvesk;

/// <summary>Plays the written timeline of an effect on a unit.</summary>
public interface IPlayEffectAbility
{
    /// <summary>Particles, sounds, numbers and moves at their times; in the end the unit shows the numbers of its snapshot.</summary>
    Task PlayingAbility(AbilityPlayBase timeline, UnitValue value, BattleCommandBase command);
}
