using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Tells what the far rows earn.</summary>
public interface IPPBonus
{
    /// <summary>Tells of an opponent's unit that it goes to the far edge to break through, or turns back there.</summary>
    void SetGoal(QaUnitParam unit, Position cell);

    void ReleaseView();
}
