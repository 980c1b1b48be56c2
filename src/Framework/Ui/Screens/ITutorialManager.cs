namespace Morvesk;

/// <summary>Leads a newcomer from screen to screen. Screens and battles tell it how far they are.</summary>
public interface ITutorialManager
{
    /// <summary>Tag of the buttons to which the tutorial can lead.</summary>
    const string TUTORIAL_BUTTON = nameof(TUTORIAL_BUTTON);

    /// <summary>Whether the player has finished the tutorial.</summary>
    bool CheckFinish();

    /// <summary>Called when a screen begins to open.</summary>
    void BlockInputIfGuided(string sceneid);

    /// <summary>Called when a screen is open. It waits until everything is explained.</summary>
    Task CheckTutorial(string sceneid);

    /// <summary>Ends the highlight of a button.</summary>
    void ResetTutorialButton();

    /// <summary>Opens a page of tips over what is there, even over a battle.</summary>
    /// <param name="listener">Runs when the player has closed it.</param>
    void SetTips(int tipsid, Action listener);

    /// <summary>A hand that taps, for code that leads the player itself. It is in the middle of its parent.</summary>
    DoTutorialTap GetTutorialTap(Node parent);

    /// <summary>An arrow with a hand that drags along it. It is in the middle of its parent.</summary>
    TutorialGuideArrow GetTutorialGuide(Node parent);

    /// <summary>Called when a lesson is decided, even before its last blow is shown: nobody has to fight it again.</summary>
    void MarkLessonPassed();

    /// <summary>Called when the player has seen the end of a lesson. The tutorial then goes on.</summary>
    void CompleteLesson();
}
