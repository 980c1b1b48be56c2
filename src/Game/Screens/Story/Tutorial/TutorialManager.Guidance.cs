namespace Morvesk;

// What it shows over the screens.
public sealed partial class TutorialManager
{
    static readonly Dictionary<string, int> FirstVisits = new()
    {
        [SceneName.SceneHomeMulti] = TipsPage.TIPS_MULTI,
        [SceneName.SceneHomeCard] = TipsPage.TIPS_DECK,
        [SceneName.SceneHomeShop] = TipsPage.TIPS_SHOP,
        [SceneName.ScenePurchaseAge] = TipsPage.TIPS_PURCHASE,
    };

    TutorialMask? mask;

    /// <summary>How far he has come within a step that spans several screens.</summary>
    public int tutorialstep { get; private set; }

    TutorialMask Mask => mask ??= new(Node);

    /// <summary>Whether the player has not yet been shown around the home screen.</summary>
    public bool CheckHomeTips() => CheckFinish() && IsUnread(TipsPage.TIPS_HOME);

    /// <summary>A screen begins to open. If there is a button to be shown on it, nothing else can be tapped from now on.</summary>
    public void Expect(string sceneid)
    {
        if (Find(sceneid) is { UseMask: true, Button.Length: > 0 })
            Mask.Block();
    }

    /// <summary>The last step of every opening: explains the screen, or highlights a button.</summary>
    public async Task CheckTutorial(string sceneid)
    {
        if (Find(sceneid) is { } guidance)
            await Lead(guidance);
        else if (CheckFinish() && FirstVisits.TryGetValue(sceneid, out var page))
            await ShowOnce(page);
    }

    /// <summary>Shows a page unless the player has read it, and remembers that he has.</summary>
    public async Task ShowOnce(int tipsid)
    {
        if (!IsUnread(tipsid))
            return;
        await SetTipsAsync(tipsid);
        _ = RPCs.ReadTips(tipsid);
    }

    public void SetTips(int tipsid, Action listener) =>
        SceneManager.AddScene(tipsid == TipsPage.REWARD_ID ? SceneName.SceneTutorialReward : SceneName.SceneTutorial, new TipsParams(tipsid, listener));

    /// <summary>The same for those who wait until it is closed.</summary>
    public async Task SetTipsAsync(int tipsid)
    {
        var isOpen = true;
        await SceneManager.AddSceneCoroutine(SceneName.SceneTutorial, new TipsParams(tipsid, () => isOpen = false));
        await Until(() => !isOpen);
    }

    /// <summary>Plays a scene over what is there, and ends with it. Whoever breaks it off, or finds nobody to play it, has seen it: no one shall be stuck.</summary>
    public async Task PlayAdventureAsync(string id, float alpha)
    {
        var isPlaying = true;
        await OpenAdventure(id, alpha, () => isPlaying = false);
        await Until(() => !isPlaying);
    }

    /// <summary>The same for those who go on as soon as it is shown.</summary>
    /// <param name="then">Is called once, however it ends.</param>
    internal async Task OpenAdventure(string id, float alpha, Action then)
    {
        try
        {
            await SceneManager.AddSceneCoroutine(SceneName.SceneAdventure, new AdvParts(id, then, then, issingle: false, alpha));
        }
        catch (Abandoned)
        {
            // Another screen has come, and whoever waits here goes as well.
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            Stage.Log.Write("tutorial", $"{id} is not played: {failure.Message}");
            then();
        }
    }

    /// <summary>Highlights a button, until it is tapped or another screen comes.</summary>
    /// <param name="nextstep">The substep that begins with its tap.</param>
    /// <param name="usemask">Whether the player can tap nothing else. Without it nothing is seen of the highlight.</param>
    public async Task SetButtonAsync(string buttonname, int nextstep, float offset_x, float offset_y, bool usemask, bool isFromBelow = false)
    {
        var button = Stage.Root.AndBelow().LastOrDefault(node => node.Tag == ITutorialManager.TUTORIAL_BUTTON && node.Name == buttonname && node.ActiveInTree);
        if (button is null)
            return;
        (ButtonManager.tutorialbutton, ButtonManager.onlytutorialbutton) = (buttonname, usemask);
        tutorialstep = nextstep;
        if (usemask)
            await Mask.Lift(button, new(offset_x, offset_y), isFromBelow);
    }

    /// <summary>Ends the highlight of a button.</summary>
    public void ResetTutorialButton()
    {
        ButtonManager.tutorialbutton = "";
        mask?.Drop();
    }

    public DoTutorialTap GetTutorialTap(Node parent) => new(parent.Place(0, 0, "Tap"));

    public TutorialGuideArrow GetTutorialGuide(Node parent) => new(parent.Place(0, 0, "Guide"));

    Guidance? Find(string sceneid) =>
        Array.Find(Guidance.Way, row => row.Step == tutorialid && row.Substep == tutorialstep && row.Screen == sceneid);

    async Task Lead(Guidance guidance)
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
            mask?.Drop(); // it lies above the scene as well
            await PlayAdventureAsync(guidance.Adventure, 0.8f);
        }
        if (guidance.UseMask)
            Mask.Block();
        if (Array.Find(SD.sd_DialogTips, row => row.ID == guidance.Caption) is { } caption)
            Mask.SetTelop(caption.message);
        await SetButtonAsync(guidance.Button, guidance.Next, 0, 0, guidance.UseMask, guidance.IsFromBelow);
        if (ButtonManager.tutorialbutton.Length == 0)
            mask?.Drop(); // there is nothing to tap, so all can be
    }

    /// <summary>A player of whom the server tells nothing has nothing to read.</summary>
    bool IsUnread(int tipsid) => DATA.pc?.tips_read is { } read && !read.Contains(tipsid);
}
