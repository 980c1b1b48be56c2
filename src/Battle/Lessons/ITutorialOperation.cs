using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The script of a tutorial battle: it moves the opponent and leads the player.</summary>
public interface ITutorialOperation
{
    /// <summary>For a while the player may do what he likes.</summary>
    bool FreeFlg { get; }

    bool tutorialSkip { get; }

    void ResetFreeFlg();

    /// <summary>The player has had enough.</summary>
    void TutorialSkip();

    void EnemyOperation();

    Task PlayerOperation(bool end);

    void PlayerOperationEnd();

    /// <summary>The player has touched a cell.</summary>
    /// <param name="unit">Who stands there.</param>
    void TapPoint(Position cell, UnitParams? unit);

    /// <summary>The player has touched a unit or card.</summary>
    void TapPoint(UnitParams unit);

    /// <summary>The player has read what he was told.</summary>
    void EmoteEnd();

    /// <summary>Whether the formations must stay open until he has called one.</summary>
    bool HoldsFormations { get; }

    /// <summary>Whether the player knows of this already. What he does not is not there.</summary>
    bool Shows(BattleExtras part);

    /// <summary>Whether this unit or card is to go there, or this unit to be chosen.</summary>
    bool CheckPoint(Position cell, UnitParams unit);

    // Whether the player was asked for this. If so, it counts as done.

    bool CheckEndButton();

    bool CheckFormationButton();

    bool CheckFormationActivate();
}
