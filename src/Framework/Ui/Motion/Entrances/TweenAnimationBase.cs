namespace Morvesk;

/// <summary>An animation for entering and leaving.</summary>
public abstract class TweenAnimationBase(Node node) : Component(node)
{
    /// <summary>Prepares the entry.</summary>
    public virtual void Initialize() { }

    public Routine In() => Run(InCore);

    public Routine Out() => Run(OutCore);

    protected virtual Task InCore() => Task.CompletedTask;

    protected virtual Task OutCore() => Task.CompletedTask;
}
