namespace Morvesk.Platform;

/// <summary>
/// An invisible area. It catches the pointer like a picture would; with <see cref="Visual.TakesInput"/> off it lets everything
/// through and only serves for look-ups: <c>stage.PaintOrder.FindVisualAt&lt;HitArea&gt;(pointer.Point)?.Node.Name</c>.
/// </summary>
public sealed class HitArea(Node node) : Visual(node)
{
    protected internal override void Draw(DrawList list) { }
}
