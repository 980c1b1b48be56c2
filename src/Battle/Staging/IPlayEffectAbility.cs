namespace Morvesk;

/// <summary>Plays an effect's timeline on a unit.</summary>
public interface IPlayEffectAbility
{
    /// <summary>Plays particles, sounds, numbers and moves at their times. In the end the unit shows the numbers of its snapshot.</summary>
    Task PlayingAbility(AbilityPlayBase timeline, UnitValue value, BattleCommandBase command);
}
