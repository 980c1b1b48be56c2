namespace Morvesk;

/// <summary>A painted background that covers the canvas at any size without being stretched. It is hidden at first.</summary>
sealed class Backdrop : Component
{
    readonly Image image;
    readonly string bundle;
    readonly string name;
    Routine? loading;

    public Backdrop(Node parent, string bundle, string name) : base(new(name, parent) { Size = WindowArea.MaxCanvasSize })
    {
        (this.bundle, this.name) = (bundle, name);
        image = new(Node) { TakesInput = false };
        Group = new(Node);
        Node.Hide();
    }

    public Group Group { get; }

    /// <summary>Fetches the picture, but only once.</summary>
    public Routine Load() => loading ??= image.Load(bundle, name);
}
