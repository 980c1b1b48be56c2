namespace Morvesk.Platform;

/// <summary>Calls the hooks of all components in the phases to which they belong.</summary>
sealed class HookRunner
{
    readonly Stage stage;
    readonly List<Component> unstarted = [];
    readonly List<Component> updating = [];
    readonly List<Component> lateUpdating = [];

    public HookRunner(Stage stage)
    {
        this.stage = stage;
        stage.RunEachFrame(FramePhase.StartHooks, Start);
        stage.RunEachFrame(FramePhase.LateStartHooks, Start);
        stage.RunEachFrame(FramePhase.Update, () => Call(updating, static component => component.Update()));
        stage.RunEachFrame(FramePhase.LateUpdate, () => Call(lateUpdating, static component => component.LateUpdate()));
    }

    public void Add(Component component)
    {
        if (HookSet.Of(component).Any)
            unstarted.Add(component);
    }

    void Start()
    {
        // A start hook may add components; they start in the same pass.
        for (var i = 0; i < unstarted.Count; i++)
        {
            var component = unstarted[i];
            if (!component.IsActive)
                continue;
            component.Begin();
            var hooks = HookSet.Of(component);
            if (hooks.Update)
                updating.Add(component);
            if (hooks.LateUpdate)
                lateUpdating.Add(component);
        }
        unstarted.RemoveAll(static component => component.IsGone || component.IsStarted);
    }

    void Call(List<Component> components, Action<Component> hook)
    {
        components.RemoveAll(static component => component.IsGone);
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsActive)
                continue;
            try
            {
                hook(component);
            }
            catch (Exception error)
            {
                stage.Log.Error($"updating {component}", error);
            }
        }
    }
}
