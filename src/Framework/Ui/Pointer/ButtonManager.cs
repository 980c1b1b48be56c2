namespace Morvesk;

/// <summary>
/// Passes all pointer and key input on to the screens. It decides whether a screen may get input now, and detects long presses and the
/// Back key.
/// </summary>
public sealed class ButtonManager : SingletonComponent<ButtonManager>
{
    public const float LONG_PRESS_TIME = 0.8f;

    /// <summary>The element that the Back key pretends to tap.</summary>
    readonly Node backButton;

    (Node Element, SceneBase Screen, double Due)? longPress;

    public ButtonManager(Node node) : base(node) => backButton = new("Button_Back", node) { Active = false };

    /// <summary>Name of the one button that the tutorial highlights; empty for none.</summary>
    public string tutorialbutton { get; set; } = "";

    /// <summary>Whether the tutorial keeps clicks from all other elements of the screens. Dialogs always take theirs.</summary>
    public bool onlytutorialbutton { get; set; } = true;

    /// <summary>While it is open, the screens below get no keys.</summary>
    internal IOverlay? Overlay { get; set; }

    /// <summary>Whether a screen may get input now.</summary>
    public bool CheckRoot(SceneBase? rootobject) => rootobject.Alive() switch
    {
        null => false,
        { SceneID: SceneName.SceneMaintenance } => true,
        { SceneID: DialogManager.DIALOG_ID, IsCompleteInitialize: var isReady } => isReady,
        var screen => screen.IsCompleteInitialize && !SceneManager.isLock(),
    };

    /// <param name="onTap">The element's action. Without one the screen decides by the element's name.</param>
    public void OnPointerClick(Node element, SceneBase? rootobject, Func<Task>? onTap = null)
    {
        ResetLongPress();
        if (!CheckRoot(rootobject))
            return;
        if (tutorialbutton.Length > 0 && rootobject is not { SceneID: DialogManager.DIALOG_ID or SceneName.SceneMaintenance })
        {
            if (element.Name == tutorialbutton)
                TutorialManager.ResetTutorialButton();
            else if (onlytutorialbutton)
                return;
        }
        Tap(rootobject!, element, onTap ?? (() => rootobject!.OnPointerClick(element)));
    }

    public void OnPointerDown(Node element, SceneBase? rootobject, bool uselongpress)
    {
        if (!CheckRoot(rootobject))
            return;
        if (uselongpress)
            longPress = (element, rootobject!, Stage.Clock.Now + LONG_PRESS_TIME);
        rootobject!.OnPointerDown(element);
    }

    public void OnPointerUp(Node element, SceneBase? rootobject)
    {
        ResetLongPress();
        if (CheckRoot(rootobject))
            rootobject!.OnPointerUp(element);
    }

    public void OnPointerEnter(Node element, SceneBase? rootobject)
    {
        if (CheckRoot(rootobject))
            rootobject!.OnPointerEnter(element);
    }

    public void OnPointerExit(Node element, SceneBase? rootobject)
    {
        ResetLongPress();
        if (CheckRoot(rootobject))
            rootobject!.OnPointerExit(element);
    }

    public void OnInitializePotentialDrag(Node element, SceneBase? rootobject, Pointer ped)
    {
        if (CheckRoot(rootobject))
            rootobject!.OnInitializePotentialDrag(element, ped);
    }

    public void OnBeginDrag(Node element, SceneBase? rootobject, Pointer ped)
    {
        ResetLongPress();
        if (CheckRoot(rootobject))
            rootobject!.OnBeginDrag(element, ped);
    }

    public void OnDrag(Node element, SceneBase? rootobject, Pointer ped)
    {
        if (CheckRoot(rootobject))
            rootobject!.OnDrag(element, ped);
    }

    public void OnEndDrag(Node element, SceneBase? rootobject, Pointer ped)
    {
        if (CheckRoot(rootobject))
            rootobject!.OnEndDrag(element, ped);
    }

    public void OnDrop(Node element, SceneBase? rootobject, Pointer ped)
    {
        if (CheckRoot(rootobject))
            rootobject!.OnDrop(element, ped);
    }

    public void ResetLongPress() => longPress = null;

    protected override void OnUpdate()
    {
        if (longPress?.Due < Stage.Clock.Now)
            ReportLongPress();
        if (Stage.Keyboard.WasBackReleased)
            GoBack();
        var inputs = Stage.Inputs.ThisFrame;
        for (var i = 0; i < inputs.Count; i++)
            DispatchInput(inputs[i]);
    }

    void ReportLongPress()
    {
        var (element, screen, _) = longPress!.Value;
        ResetLongPress();
        if (!element.IsGone && !screen.IsGone)
            RunHandler(screen, () => screen.OnLongPress(element));
    }

    /// <summary>The screen that gets the keys; null while none may.</summary>
    SceneBase? FocusedScreen => Overlay is not { IsOpen: true } && !DialogManager.isOpenDialog() && (tutorialbutton.Length == 0 || !onlytutorialbutton) && SceneManager.GetCurrentScene() is { } current && CheckRoot(current)
        ? current
        : null;

    void GoBack()
    {
        if (Overlay is { IsOpen: true })
            Overlay.Close();
        else if (DialogManager.isOpenDialog())
            DialogManager.BackButton();
        else if (FocusedScreen is { } current)
            Tap(current, backButton, current.OnBack);
    }

    void DispatchInput(Input input)
    {
        if (input.Kind == InputKind.KeyPressed && FocusedScreen is { } screen)
            RunHandler(screen, () => screen.OnKey(input.Key));
        else if (input.Kind == InputKind.Text)
            FocusedScreen?.OnType(input.Text);
    }

    void Tap(SceneBase screen, Node element, Func<Task> onTap) => RunHandler(screen, () => screen.AcceptTap(element) ? onTap() : Task.CompletedTask);

    /// <summary>Runs a screen's input handler as a routine of that screen. If it fails, the player is told.</summary>
    void RunHandler(SceneBase screen, Func<Task> handler) => screen.Run(() => SceneManager.Guard($"the pointer on {screen}", handler));
}
