using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Makes the looks of cards and units, and puts figures onto the board.</summary>
public interface IUnitSpawnController
{
    /// <summary>Card and figure, both still hidden. None when they cannot be made.</summary>
    Task<IUnitView?> CreateUnitAsync(UnitParams unit);

    void SetUnitPosition(UnitParams unit, Position cell);

    /// <summary>Turns the figure to where its side looks.</summary>
    /// <returns>The seconds that it takes.</returns>
    float SetUnitFoward(UnitParams unit, Actor side);
}
