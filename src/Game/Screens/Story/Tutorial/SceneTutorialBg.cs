namespace Morvesk;

/// <summary>The empty stage between two parts of the tutorial, for a scene or for choosing a name. Its argument is a <see cref="TutorialAction"/>.</summary>
public sealed class SceneTutorialBg : SceneBase
{
    const int MaxNameLength = 12;

    readonly Image backgroundImage;
    readonly Node shade;
    TutorialAction action = new(TYPE.INPUTNAME);

    public enum TYPE { ADVENTURE, INPUTNAME }

    public SceneTutorialBg(Node node) : base(node)
    {
        backgroundImage = new(new("Ground", node) { Size = WindowArea.MaxCanvasSize });
        shade = new Node("Dark", node) { Active = false }.Fill();
        _ = new Image(shade) { Tint = Colours.Lacquer, TakesInput = false };
    }

    protected override async Task BeforeInitializeScreen()
    {
        await backgroundImage.Load("bg@v0", "img_bg999");
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        action = (TutorialAction)Argument!;
        if (action.type == TYPE.INPUTNAME)
        {
            SoundManager.PlayBGM(BGM.Menus); // a skipped lesson leaves no music
            await AddInputTextScene();
        }
        else
            await PlayAdventure();
    }

    async Task PlayAdventure()
    {
        if (action.value is "tutorial1")
            SoundManager.PlayBGM(BGM.QuietScene);
        else if (action.value is "tutorial2" or "tutorial6")
            SoundManager.PlayBGM(BGM.LiuBang);
        shade.Active = true; // hides the empty stage between the scene and the next screen
        await Stage.TutorialManager.OpenAdventure(action.value, 0.1f, Continue);
    }

    /// <summary>Waits until the scene has closed, or the next screen would close with it.</summary>
    void Continue() => RunGuarded(async () =>
    {
        await Seconds(0.34f);
        if (action.completestep != 0)
            Stage.TutorialManager.CompleteStep(action.completestep);
        else
            SceneManager.SetScene(action.nextscene);
    });

    Task AddInputTextScene() => SceneManager.AddSceneCoroutine(SceneName.SceneInputText, new ParamInputText
    {
        title = GetTopText("TITLE_PLAYER_NAME"),
        message1 = GetTopText("MESSAGE_PLAYER_NAME"),
        message2 = GetTopText("CAUTION_PLAYER_NAME", MaxNameLength),
        limitnum = MaxNameLength,
        acceptonly = 1,
        action = name => RunGuarded(() => Rename(name)),
    });

    /// <summary>Asks again if the server refuses the name.</summary>
    async Task Rename(string name)
    {
        if (name.Length == 0)
            return;
        try
        {
            await RPCPc.UpdatePlayerName(name);
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            await AddInputTextScene();
            return;
        }
        Stage.TutorialManager.CompleteStep(TutorialStep.INPUT_NAME);
    }
}
