using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Shows the benefits of the far rows.</summary>
public interface IPPBonus
{
    /// <summary>Shows whether an opponent's unit will break through at the far edge, or turn back there.</summary>
    void ShowEdgeOutcome(QaUnitParam unit, Position cell);

    void ReleaseView();
}
