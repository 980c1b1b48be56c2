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
}
