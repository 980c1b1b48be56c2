namespace Morvesk;

/// <summary>
/// A screen, an overlay or a bar. Its life has fixed steps: the load step while it is still hidden, then shown, a set-up, the
/// entry animation, a routine, the tutorial, and only then input. A screen fills in the steps that it needs.
/// </summary>
public abstract partial class SceneBase : GameComponent
{
    static readonly string[] StandardBars =
        [SceneName.PartsBattery, SceneName.PartsBg, SceneName.PartsTitle, SceneName.PartsMenu, SceneName.PartsProfile];

    /// <param name="order">The place of the screen among other screens, bars and all else: see <see cref="DrawingOrder"/>.</param>
    protected SceneBase(Node node, int order = DrawingOrder.Screen) : base(node) => _ = new Canvas(node) { Order = order };

    /// <summary>The screen's name in <see cref="SceneName"/>.</summary>
    public string SceneID { get; set; } = "";

    /// <summary>The value with which the screen was opened. A screen ignores types that it does not know.</summary>
    public object? Argument { get; set; }

    /// <summary>Whether it has an owner: the scene manager, or the screen that holds it as a tab.</summary>
    public bool IsLoaded { get; set; }

    /// <summary>Whether the screen is open and may get input.</summary>
    public bool IsCompleteInitialize { get; set; }

    /// <summary>Covers the screen until it is open.</summary>
    public Node? ScreenMask { get; set; }

    public int GetBGM() => BGM.Menus;

    /// <summary>The load step: read the argument, ask the server, fetch pictures. The screen is shown when it ends.</summary>
    protected virtual Task BeforeInitializeScreen() => Task.CompletedTask;

    /// <summary>The first thing that happens once the screen is visible.</summary>
    protected virtual void InitializeScreen() { }

    /// <summary>Runs after the entry animation.</summary>
    protected virtual Task InitializeScreenCoroutine() => Task.CompletedTask;

    /// <summary>Called when the screen is on top again, since the one above it was closed.</summary>
    public virtual void UpdateScene() { }

    /// <summary>Called when a tab of the home screen is shown again.</summary>
    public virtual void UpdateSceneHome() { }

    /// <summary>Shows one of the home screen's tabs.</summary>
    public virtual void SetCurrentSceneHome(string currentscenehomename, bool needupdate) { }

    /// <summary>The tab that the home screen shows.</summary>
    public virtual SceneBase? GetCurrentSceneHome() => null;

    /// <summary>Loads the bars around the screens, unless they are there. Screens that need them call it in their load step.</summary>
    protected async Task LoadPartsAsync()
    {
        await All(StandardBars.Select(id => SceneManager.AddPartsCoroutine(id, id == SceneName.PartsMenu ? Argument as PartsMenu.MENUPARAM : null)));
        SceneManager.GetPart<PartsBattery>(SceneName.PartsBattery)?.SetPositionHome();
    }

    /// <summary>Closes the screen when the player has seen enough, or had second thoughts.</summary>
    protected void Cancel()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.RemoveScene(SceneID);
    }

    public override string ToString() => SceneID.Length > 0 ? SceneID : base.ToString();
}
