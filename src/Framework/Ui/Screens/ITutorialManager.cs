namespace Morvesk;

/// <summary>Who leads a newcomer from screen to screen. Screens and battles tell him how far they are.</summary>
public interface ITutorialManager
{
    /// <summary>Tag of the buttons to which he can lead.</summary>
    const string TUTORIAL_BUTTON = nameof(TUTORIAL_BUTTON);

    /// <summary>Whether the player knows his way.</summary>
    bool CheckFinish();

    /// <summary>A screen begins to open.</summary>
    void Expect(string sceneid);

    /// <summary>It is open, and waits until all is explained.</summary>
    Task CheckTutorial(string sceneid);

    /// <summary>Ends the highlight of a button.</summary>
    void ResetTutorialButton();

    /// <summary>Opens a page of tips over what is there, also over a battle.</summary>
    /// <param name="listener">Hears when the player has closed it.</param>
    void SetTips(int tipsid, Action listener);

    /// <summary>A hand that taps, for those who lead the player themselves. It stands in the middle of its parent.</summary>
    DoTutorialTap GetTutorialTap(Node parent);

    /// <summary>An arrow with a hand that drags along it. It stands in the middle of its parent.</summary>
    TutorialGuideArrow GetTutorialGuide(Node parent);

    /// <summary>A lesson is decided, though its last blow is still to be seen: nobody need fight it again.</summary>
    void PassLesson();

    /// <summary>The player has seen its end, and is led on.</summary>
    void EndLesson();
}
