namespace Morvesk.Platform;

/// <summary>A moment of a <see cref="Sequence"/> in which something is done.</summary>
sealed class Call(Owner owner, Action action) : Tween(owner)
{
    private protected override double Length => 0;

    private protected override void Pose(double time) => action();

    private protected override void Restart() { }
}
