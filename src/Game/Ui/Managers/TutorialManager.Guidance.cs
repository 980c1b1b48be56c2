namespace Morvesk;

// What it shows over the screens.
public sealed partial class TutorialManager
{
    /// <summary>Tag of the buttons to which it leads the player.</summary>
    public const string TUTORIAL_BUTTON = nameof(TUTORIAL_BUTTON);

    /// <summary>How far he has come within a step that spans several screens.</summary>
    public int tutorialstep { get; private set; }

    /// <summary>Whether the player has not yet been shown around the home screen.</summary>
    public bool CheckHomeTips() => CheckFinish() && DATA.pc?.tips_read?.Contains(TipsPage.TIPS_HOME) != true;

    /// <summary>The last step of every opening: explains the screen, or highlights a button.</summary>
    public Task CheckTutorial(string sceneid) => Task.CompletedTask;

    /// <summary>Ends the highlight of a button.</summary>
    public void ResetTutorialButton() => ButtonManager.tutorialbutton = "";

    /// <summary>Opens a page of tips over what is there, also over a battle.</summary>
    /// <param name="listener">Hears when the player has closed it.</param>
    public void SetTips(int tipsid, Action listener) =>
        SceneManager.AddScene(tipsid == TipsPage.REWARD_ID ? SceneName.SceneTutorialReward : SceneName.SceneTutorial, new TipsParams(tipsid, listener));

    /// <summary>A hand that taps, for those who lead the player themselves. It stands in the middle of its parent.</summary>
    public DoTutorialTap GetTutorialTap(Node parent) => new(parent.Place(0, 0, "Tap"));

    /// <summary>An arrow with a hand that drags along it. It stands in the middle of its parent.</summary>
    public TutorialGuideArrow GetTutorialGuide(Node parent) => new(parent.Place(0, 0, "Guide"));
}
