namespace Morvesk.Platform;

/// <summary>
/// A place without a picture. It catches the pointer like a picture would; with <see cref="Visual.TakesInput"/> off it lets
/// everything through and is only asked for: <c>stage.Painting.Hit&lt;Zone&gt;(pointer.Point)?.Node.Name</c>.
/// </summary>
public sealed class Zone(Node node) : Visual(node)
{
    protected internal override void Draw(DrawList list) { }
}
