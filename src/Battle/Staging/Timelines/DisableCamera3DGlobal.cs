namespace Morvesk;

/// <summary>Hides a node, by default the one tagged "MainCamera", and can restore it.</summary>
sealed class DisableCamera3DGlobal(Stage stage) : TimelineItem
{
    bool previousState;

    public Node? target { get; set; }

    public override void Fire()
    {
        target ??= stage.FindByTag("MainCamera").FirstOrDefault();
        if (target is not { } camera)
            return;
        previousState = camera.Active;
        camera.Hide();
    }

    public void Reverse() => target?.Active = previousState;
}
