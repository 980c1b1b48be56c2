namespace Morvesk;

/// <summary>A way to come in and to leave.</summary>
public abstract class TweenAnimationBase(Node node) : Component(node)
{
    /// <summary>Prepares the way in.</summary>
    public virtual void Initialize() { }

    public Routine In() => Run(InCore);

    public Routine Out() => Run(OutCore);

    protected virtual Task InCore() => Task.CompletedTask;

    protected virtual Task OutCore() => Task.CompletedTask;
}
