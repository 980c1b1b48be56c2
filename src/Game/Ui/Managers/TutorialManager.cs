namespace Morvesk;

/// <summary>Where the player stands in the tutorial. So far there is none, and new players begin behind its end.</summary>
public sealed class TutorialManager(Node node) : SingletonComponent<TutorialManager>(node)
{
    /// <summary>Tag of the buttons to which it leads the player.</summary>
    public const string TUTORIAL_BUTTON = nameof(TUTORIAL_BUTTON);

    const int LastStep = 402, HomeTips = 1010000;

    /// <summary>The step that comes next.</summary>
    public int tutorialid => DATA.pc?.tutorial_id ?? 0;

    public bool CheckFinish() => tutorialid > LastStep;

    /// <summary>Whether the player has not yet been shown around the home screen.</summary>
    public bool CheckHomeTips() => CheckFinish() && DATA.pc is { } pc && !pc.tips_read.Contains(HomeTips);

    /// <summary>The last step of every opening: explains the screen, or highlights a button.</summary>
    public Task CheckTutorial(string sceneid) => Task.CompletedTask;

    /// <summary>Ends the highlight of a button.</summary>
    public void ResetTutorialButton() => ButtonManager.tutorialbutton = "";
}
