namespace Morvesk.Platform;

/// <summary>
/// Stands in the world of a <see cref="Camera"/> and always faces the player, however it and its parents are turned. Its children are
/// placed as on the canvas. Far ones are drawn before near ones.
/// </summary>
public sealed class Billboard : Component
{
    public Billboard(Node node) : base(node) => node.IsBillboard = true;

    protected override void OnDestroy() => Node.IsBillboard = false;
}
