namespace Morvesk;

// What the tutorial shows over other screens.
public sealed partial class TutorialManager
{
    static readonly Dictionary<string, int> FirstVisitTips = new()
    {
        [SceneName.SceneHomeMulti] = TipsPage.TIPS_MULTI,
        [SceneName.SceneHomeCard] = TipsPage.TIPS_DECK,
        [SceneName.SceneHomeShop] = TipsPage.TIPS_SHOP,
        [SceneName.ScenePurchaseAge] = TipsPage.TIPS_PURCHASE,
    };

    TutorialMask? mask;

    /// <summary>How far the player has come within a step that spans several screens.</summary>
    public int tutorialstep { get; private set; }

    TutorialMask Mask => mask ??= new(Node);

    /// <summary>Whether the player hasn't seen the introduction to the home screen yet.</summary>
    public bool CheckHomeTips() => CheckFinish() && IsUnread(TipsPage.TIPS_HOME);

    /// <summary>Called when a screen begins to open. If a button will be highlighted on it, all other taps are blocked from now on.</summary>
    public void BlockInputIfGuided(string sceneid)
    {
        if (FindGuidance(sceneid) is { UseMask: true, Button.Length: > 0 })
            Mask.BlockInput();
    }

    /// <summary>Called at the end of every opening: explains the screen, or highlights a button.</summary>
    public async Task CheckTutorial(string sceneid)
    {
        if (FindGuidance(sceneid) is { } guidance)
            await RunGuidance(guidance);
        else if (CheckFinish() && FirstVisitTips.TryGetValue(sceneid, out var page))
            await ShowOnce(page);
    }

    /// <summary>Shows a page that the player hasn't read yet, and marks it as read.</summary>
    public async Task ShowOnce(int tipsid)
    {
        if (!IsUnread(tipsid))
            return;
        await SetTipsAsync(tipsid);
        _ = RPCs.ReadTips(tipsid);
    }

    public void SetTips(int tipsid, Action listener) =>
        SceneManager.AddScene(tipsid == TipsPage.REWARD_ID ? SceneName.SceneTutorialReward : SceneName.SceneTutorial, new TipsParams(tipsid, listener));

    /// <summary>Shows a page, and completes when it is closed.</summary>
    public async Task SetTipsAsync(int tipsid)
    {
        var isOpen = true;
        await SceneManager.AddSceneCoroutine(SceneName.SceneTutorial, new TipsParams(tipsid, () => isOpen = false));
        await Until(() => !isOpen);
    }

    /// <summary>Plays a scene and completes when it ends. If it is interrupted or can't be played, it counts as seen: nobody must get stuck.</summary>
    public async Task PlayAdventureAsync(string id, float dimmingBehind)
    {
        var isPlaying = true;
        await OpenAdventure(id, dimmingBehind, () => isPlaying = false);
        await Until(() => !isPlaying);
    }

    /// <summary>Plays a scene, and completes as soon as it is visible.</summary>
    /// <param name="onEnd">Called once, however the scene ends.</param>
    internal async Task OpenAdventure(string id, float dimmingBehind, Action onEnd)
    {
        try
        {
            await SceneManager.AddSceneCoroutine(SceneName.SceneAdventure, new AdvParts(id, onEnd, onEnd, issingle: false, dimmingBehind));
        }
        catch (AwaitedRoutineEndedException)
        {
            // Another screen has opened, which also closes the one waiting here.
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            Stage.Log.Write("tutorial", $"{id} was not played: {failure.Message}");
            onEnd();
        }
    }

    /// <summary>Highlights a button until it is tapped or another screen opens.</summary>
    /// <param name="nextstep">The substep after tapping it.</param>
    /// <param name="usemask">Whether all other taps are blocked. If not, there is no visible highlight.</param>
    public async Task SetButtonAsync(string buttonname, int nextstep, float offset_x, float offset_y, bool usemask, bool isHandBelow = false)
    {
        var button = Stage.Root.DescendantsAndSelf()
            .LastOrDefault(node => node.Tag == ITutorialManager.TUTORIAL_BUTTON && node.Name == buttonname && node.ActiveInTree);
        if (button is null)
            return;
        (ButtonManager.tutorialbutton, ButtonManager.onlytutorialbutton) = (buttonname, usemask);
        tutorialstep = nextstep;
        if (usemask)
            await Mask.Highlight(button, new(offset_x, offset_y), isHandBelow);
    }

    /// <summary>Ends the highlight of a button.</summary>
    public void ResetTutorialButton()
    {
        ButtonManager.tutorialbutton = "";
        mask?.Hide();
    }

    public DoTutorialTap GetTutorialTap(Node parent) => new(parent.Box(0, 0, "Tap"));

    public TutorialGuideArrow GetTutorialGuide(Node parent) => new(parent.Box(0, 0, "Guide"));

    Guidance? FindGuidance(string sceneid) =>
        Array.Find(Guidance.AllSteps, row => row.Step == tutorialid && row.Substep == tutorialstep && row.Screen == sceneid);

    async Task RunGuidance(Guidance guidance)
    {
        if (guidance.Button.Length == 0)
        {
            await CompleteStepAsync(guidance.Step);
            return;
        }
        try
        {
            await Show(guidance);
        }
        catch (Failure)
        {
            ResetTutorialButton();
            throw;
        }
    }

    async Task Show(Guidance guidance)
    {
        if (guidance.Adventure.Length > 0)
        {
            mask?.Hide(); // it would cover the scene
            await PlayAdventureAsync(guidance.Adventure, 0.8f);
        }
        if (guidance.UseMask)
            Mask.BlockInput();
        if (Array.Find(SD.sd_DialogTips, row => row.ID == guidance.Caption) is { } caption)
            Mask.SetTelop(caption.message);
        await SetButtonAsync(guidance.Button, guidance.Next, 0, 0, guidance.UseMask, guidance.IsHandBelow);
        if (ButtonManager.tutorialbutton.Length == 0)
            mask?.Hide(); // no button is highlighted, so unblock all
    }

    /// <summary>Nothing counts as unread until the server has sent the list of read tips.</summary>
    bool IsUnread(int tipsid) => DATA.pc?.tips_read is { } readTips && !readTips.Contains(tipsid);
}
