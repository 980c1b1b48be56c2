namespace Morvesk;

/// <summary>
/// A screen, an overlay or a bar. Its life has fixed steps: the load step while it is still hidden, then shown, a set-up, the
/// entry animation, a routine, the tutorial, and only then input. A screen fills in the steps that it needs.
/// </summary>
public abstract partial class SceneBase : GameComponent
{
    static readonly string[] StandardBars =
        [SceneName.PartsBattery, SceneName.PartsBg, SceneName.PartsTitle, SceneName.PartsMenu, SceneName.PartsProfile];

    /// <param name="order">Where it lies among the screens, the bars and all else: see <see cref="DrawingOrder"/>.</param>
    protected SceneBase(Node node, int order = DrawingOrder.Screen) : base(node) => _ = new Canvas(node) { Order = order };

    /// <summary>Its name in <see cref="SceneName"/>.</summary>
    public string SceneID { get; set; } = "";

    /// <summary>What the opener handed over. A screen ignores what it does not know.</summary>
    public object? Argument { get; set; }

    /// <summary>Whether somebody has taken it over: the scene manager, or the screen that holds it as a tab.</summary>
    public bool IsLoaded { get; set; }

    /// <summary>Whether it is open and may get input.</summary>
    public bool IsCompleteInitialize { get; set; }

    /// <summary>Covers the screen until it is open.</summary>
    public Node? ScreenMask { get; set; }

    public int GetBGM() => BGM.Menus;

    /// <summary>The load step: read the argument, ask the server, fetch pictures. The screen is shown when it ends.</summary>
    protected virtual Task BeforeInitializeScreen() => Task.CompletedTask;

    /// <summary>The first thing that happens once the screen is seen.</summary>
    protected virtual void InitializeScreen() { }

    /// <summary>After the entry animation.</summary>
    protected virtual Task InitializeScreenCoroutine() => Task.CompletedTask;

    /// <summary>On top again, since what lay above it was closed.</summary>
    public virtual void UpdateScene() { }

    /// <summary>A tab of the home screen comes back.</summary>
    public virtual void UpdateSceneHome() { }

    /// <summary>The home screen shows one of its tabs.</summary>
    public virtual void SetCurrentSceneHome(string currentscenehomename, bool needupdate) { }

    /// <summary>The tab that the home screen shows.</summary>
    public virtual SceneBase? GetCurrentSceneHome() => null;

    /// <summary>Loads the bars around the screens, as far as they are not there. Screens that need them call it in their load step.</summary>
    protected async Task LoadPartsAsync()
    {
        await All(StandardBars.Select(id => SceneManager.AddPartsCoroutine(id, id == SceneName.PartsMenu ? Argument as PartsMenu.MENUPARAM : null)));
        SceneManager.GetPart<PartsBattery>(SceneName.PartsBattery)?.SetPositionHome();
    }

    /// <summary>The player has looked enough, or changed his mind.</summary>
    protected void Cancel()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.RemoveScene(SceneID);
    }

    public override string ToString() => SceneID.Length > 0 ? SceneID : base.ToString();
}
