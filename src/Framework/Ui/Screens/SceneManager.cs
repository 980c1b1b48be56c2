using System.Reflection;

namespace Morvesk;

/// <summary>
/// Opens and closes all screens and bars; nothing else does. Screens lie on a stack, the last one on top; bars stay when the stack
/// changes.
/// </summary>
public sealed partial class SceneManager : SingletonComponent<SceneManager>
{
    /// <summary>Message of the failure by which a screen ends its opening because it has opened another one in its place.</summary>
    public const string NEED_INPUT_AGE = "NEED_INPUT_AGE";

    /// <summary>Lets an error in a layout through as it is.</summary>
    const BindingFlags ConstructorFlags = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DoNotWrapExceptions;

    /// <summary>These screens have no bars, and the bars of earlier ones are removed.</summary>
    static readonly string[] ScreensWithoutBars = [SceneName.SceneTips, SceneName.SceneTitle, SceneName.SceneDownload, SceneName.ModelViewer];

    readonly List<SceneLoad> loadingScreens = [];
    SceneLoad? change;
    string lastSceneId = "";

    public SceneManager(Node node) : base(node)
    {
        transitionMask = new(node);
        addSceneMask = new(node, "AddSceneMask", DrawingOrder.LockMask);
        screenMask = new(node, "ScreenMask", DrawingOrder.LockMask);
        networkMask = new(node, "NetworkMask", DrawingOrder.NetworkMask);
        _ = new LoadingIndicator(networkMask.Node);
        Define(SceneName.GetNonDebugClasses(typeof(SceneManager).Assembly));
    }

    /// <summary>Registers the classes that show these screens.</summary>
    internal void Define(IEnumerable<(string Id, Type Class)> screens)
    {
        foreach (var (id, screen) in screens)
            Stage.Scenes.Define(id, root => CreateScreen(screen, root));
    }

    /// <summary>The screen that <see cref="SceneNull"/> opens.</summary>
    public string nextscene { get; set; } = "";

    /// <summary>Replaces the whole stack by one screen. A change that is still going on is dropped.</summary>
    public void SetScene(string nextscreenid, object? argument = null)
    {
        if (!CheckExists(nextscreenid))
            return;
        TutorialManager.ResetTutorialButton();
        change?.Stop();
        StopLoading();
        StopScreens();
        sceneHistory.Clear();
        var load = change = new(nextscreenid, argument, SCENETYPE.SET);
        load.Opening = Run(() => Guard($"changing to {nextscreenid}", () => Change(load), isOpening: true));
    }

    /// <summary>Opens a screen over the others.</summary>
    public void AddScene(string addsceneid, object? argument = null)
    {
        if (CheckExists(addsceneid))
            AddGuarded(new(addsceneid, argument, SCENETYPE.ADD));
    }

    /// <summary>
    /// Reopens a screen in place of the one that is open, as when the player goes from card to card. The screen below is not seen
    /// between them, and does not resume.
    /// </summary>
    public void ReopenScene(string sceneid, object? argument = null) =>
        AddGuarded(new(sceneid, argument, SCENETYPE.ADD) { Replaced = sceneHistory.FindLast(entry => entry.sceneid == sceneid) });

    void AddGuarded(SceneLoad load)
    {
        var opening = Add(load);
        Run(() => Guard($"opening {load.Id}", async () =>
        {
            try
            {
                await opening;
            }
            catch (AwaitedRoutineEndedException)
            {
                // A change of scene has dropped the new screen.
            }
        }, isOpening: true));
    }

    /// <summary>Opens a screen over the others, and waits until it is shown. It may fail.</summary>
    public Task AddSceneCoroutine(string addsceneid, object? argument = null) => Add(new(addsceneid, argument, SCENETYPE.ADD));

    /// <summary>Closes a screen, and resumes the one that is on top then.</summary>
    public void RemoveScene(string sceneid)
    {
        ViewScreenMask(true);
        var closed = sceneHistory.FindLast(entry => entry.sceneid == sceneid);
        if (closed is null)
        {
            ViewScreenMask(false);
            return;
        }
        sceneHistory.Remove(closed);
        Run(() => Guard($"closing {sceneid}", () => Close(closed.scenebase)));
    }

    /// <summary>Closes every screen but this one, and what is still being opened.</summary>
    public void RemoveOthers(string sceneid)
    {
        StopLoading();
        foreach (var other in sceneHistory.Where(entry => entry.sceneid != sceneid).Select(entry => entry.sceneid).Reverse().ToArray())
            RemoveScene(other);
    }

    /// <summary>Runs work whose errors nobody else handles. If it fails, the player is told, once.</summary>
    /// <param name="isOpening">Whether the player is stuck when it fails.</param>
    internal async Task Guard(string operation, Func<Task> work, bool isOpening = false)
    {
        try
        {
            await work();
        }
        catch (RoutineEndedException)
        {
            throw;
        }
        catch (SceneTitleException)
        {
            // The title screen is on its way.
        }
        catch (ReportedFailure) when (!isOpening)
        {
        }
        catch (Failure failure) when (failure.Message == NEED_INPUT_AGE)
        {
            // Another screen was opened in its place.
        }
        catch (IOException error) // the device does not keep what the game must remember
        {
            Stage.Log.Error(operation, error);
            DialogManager.SetCommon("NOT_ENOUGH_STORAGE", buttonC: DialogManager.SetSceneTitle);
        }
        catch (Exception error)
        {
            Stage.Log.Error(operation, error);
            DialogManager.SetCommon("EXCEPTION_ERROR", "Error");
        }
    }

    /// <summary>Whether the screen exists yet. If not, the player is told, and everything stays as it is.</summary>
    bool CheckExists(string sceneid)
    {
        if (Stage.Scenes.Has(sceneid))
            return true;
        DialogManager.SetCommon("ERROR_UNDER_CONSTRUCTION");
        return false;
    }

    async Task Change(SceneLoad load)
    {
        await transitionMask.LowerCurtain(load.Id, lastSceneId);
        if (ScreensWithoutBars.Contains(load.Id))
            RemovePartsAll();
        await Open(load);
        change = null;
        // The tips lead on into the battle, and the mask covers the whole way.
        if (load.Id != SceneName.SceneTips)
            transitionMask.FadeOut();
    }

    Routine Add(SceneLoad load)
    {
        loadingScreens.Add(load);
        UpdateAddSceneMask();
        return load.Opening = Run(async () =>
        {
            try
            {
                await Open(load);
            }
            finally
            {
                loadingScreens.Remove(load);
                UpdateAddSceneMask();
            }
        });
    }

    /// <summary>The steps of every load: build, register, prepare while hidden, show.</summary>
    async Task Open(SceneLoad load)
    {
        var screen = load.Screen = (SceneBase)await Stage.Scenes.Load(load.Id, removeOthers: load.Type == SCENETYPE.SET);
        var isReady = false;
        RegisterScreen(screen, load);
        try
        {
            await screen.Run(screen.PrepareAsync);
            isReady = true;
        }
        catch (AwaitedRoutineEndedException) when (screen.IsGone)
        {
            // The screen has closed itself.
        }
        finally
        {
            if (!isReady)
                Discard(screen);
        }
        screen.Node.Show();
        if (load.Replaced is { } old && sceneHistory.Remove(old))
            old.scenebase.Node.Destroy();
    }

    void RegisterScreen(SceneBase screen, SceneLoad load)
    {
        (screen.SceneID, screen.Argument, screen.IsLoaded) = (load.Id, load.Argument, true);
        screen.Node.Hide();
        if (load.Type == SCENETYPE.PARTS)
        {
            screen.Node.KeepAcrossScenes();
            partsHistory.Add(new(load.Id, screen, load.Type));
            return;
        }

        if (load.Type == SCENETYPE.SET)
        {
            // All that the old screens opened after the call is gone with them, and so are the routines that would lift their masks.
            StopLoading();
            sceneHistory.Clear();
            ViewScreenMask(false);
            AddSceneMaskOff();
            lastSceneId = load.Id;
        }
        var level = load.Replaced?.Level ?? (sceneHistory.Count == 0 ? 0 : sceneHistory.Max(other => other.Level) + 1);
        var baseOrder = DrawingOrder.StepPerLevel * level;
        foreach (var canvas in screen.Node.GetAllInChildren<Canvas>())
            canvas.Order += baseOrder;
        screen.ScreenMask = new Cover(screen.Node, "ScreenMask", DrawingOrder.ScreenMask + baseOrder).Node;
        sceneHistory.Add(new(load.Id, screen, load.Type) { Level = level });
    }

    /// <summary>Removes a screen that could not be opened, so that it does not count as the one on top.</summary>
    void Discard(SceneBase screen)
    {
        sceneHistory.RemoveAll(entry => entry.scenebase == screen);
        partsHistory.RemoveAll(entry => entry.scenebase == screen);
        screen.Node.Destroy();
    }

    async Task Close(SceneBase screen)
    {
        // It may be the screen's own set-up that closes it.
        await NextFrame;
        screen.Node.Destroy();
        // Before the screen below resumes: it may lock all for its own work.
        ViewScreenMask(false);
        if (sceneHistory is [.., { scenebase: { IsCompleteInitialize: true } top }])
            top.UpdateScene();
    }

    void StopLoading()
    {
        foreach (var load in loadingScreens.ToArray())
            load.Stop();
    }

    /// <summary>The old screens are visible until the curtain has fallen, but must no longer open another screen or a dialog.</summary>
    void StopScreens()
    {
        foreach (var screen in Stage.Scenes.Loaded.SelectMany(scene => scene.GetAllInChildren<SceneBase>()))
            screen.StopRoutines();
    }

    static Component CreateScreen(Type screen, Node root) =>
        (Component)Activator.CreateInstance(screen, ConstructorFlags, null, [root], null)!;
}
