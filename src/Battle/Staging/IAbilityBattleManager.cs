namespace Morvesk;

/// <summary>The close-ups of duels and ambushes.</summary>
public interface IAbilityBattleManager
{
    /// <summary>Loads the figures for the next duel in advance.</summary>
    void PreloadDuel(UnitParams? challenger, UnitParams? challenged);

    /// <param name="upA">The player's general.</param>
    /// <param name="upT">The opponent's general. A missing general did not answer the challenge.</param>
    /// <param name="firstAttack">Whether the player's side started the duel.</param>
    Task PlayDuel(UnitValue? upA, UnitValue? upT, bool firstAttack);

    Task PlayHukuhei();
}
