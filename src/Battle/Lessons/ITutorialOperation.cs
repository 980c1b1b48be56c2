using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The script of a tutorial battle: it moves the opponent and guides the player.</summary>
public interface ITutorialOperation
{
    /// <summary>Whether the player may currently do as they like.</summary>
    bool FreeFlg { get; }

    bool tutorialSkip { get; }

    void ResetFreeFlg();

    /// <summary>The player skips the lesson.</summary>
    void TutorialSkip();

    void EnemyOperation();

    Task PlayerOperation(bool end);

    void PlayerOperationEnd();

    /// <summary>The player has touched a cell.</summary>
    /// <param name="unit">The unit there.</param>
    void TapPoint(Position cell, UnitParams? unit);

    /// <summary>The player has touched a unit or card.</summary>
    void TapPoint(UnitParams unit);

    /// <summary>The player has read the speech.</summary>
    void EmoteEnd();

    /// <summary>Whether the formation window must stay open until the player has called one.</summary>
    bool KeepsFormationsOpen { get; }

    /// <summary>Whether the lesson has introduced this part. Until then it is hidden.</summary>
    bool IsAvailable(BattleExtras part);

    /// <summary>Whether the script allows this move or selection.</summary>
    bool CheckPoint(Position cell, UnitParams unit);

    // Whether the player was asked to do this. If so, it counts as done.

    bool CheckEndButton();

    bool CheckFormationButton();

    bool CheckFormationActivate();
}
