namespace Morvesk.Platform;

/// <summary>
/// Stands in the world of a <see cref="Camera"/> and faces the player, however it and what it stands on are turned. What hangs here is
/// placed as on the canvas. Far ones are drawn before near ones.
/// </summary>
public sealed class Upright : Component
{
    public Upright(Node node) : base(node) => node.IsUpright = true;

    protected override void OnDestroy() => Node.IsUpright = false;
}
