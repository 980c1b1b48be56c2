using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Creates cards and figures, and places figures on the board.</summary>
public interface IUnitSpawnController
{
    /// <summary>Creates card and figure, both still hidden. None if that is impossible.</summary>
    Task<IUnitView?> CreateUnitAsync(UnitParams unit);

    void SetUnitPosition(UnitParams unit, Position cell);

    /// <summary>Turns the figure the way its side looks: right for the player's, left for the opponent's.</summary>
    /// <returns>The seconds that the turn takes.</returns>
    float SetUnitFoward(UnitParams unit, Actor side);
}
