namespace Morvesk;

/// <summary>The scenes of duels and of ambushes.</summary>
public interface IAbilityBattleManager
{
    /// <summary>Who will be in the next duel, so that their figures can come meanwhile.</summary>
    void Expect(UnitParams? caller, UnitParams? challenged);

    /// <param name="upA">The general of the own side.</param>
    /// <param name="upT">The general of the opponent. Whoever is missing did not answer the call.</param>
    /// <param name="firstAttack">The own side called the duel.</param>
    Task PlayDuel(UnitValue? upA, UnitValue? upT, bool firstAttack);

    Task PlayHukuhei();
}
