namespace Morvesk.Platform;

/// <summary>An action at a certain time of a <see cref="Sequence"/>.</summary>
sealed class Call(Owner owner, Action action) : Tween(owner)
{
    private protected override double Length => 0;

    private protected override void Apply(double time) => action();

    private protected override void Restart() { }
}
