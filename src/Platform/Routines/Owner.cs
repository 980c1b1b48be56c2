namespace Morvesk.Platform;

/// <summary>Owns routines and subscriptions, which end with it: the stage, a node, a component, a service.</summary>
public abstract class Owner
{
    List<IDisposable>? subscriptions;

    /// <param name="stage">Null only for the stage itself.</param>
    protected Owner(Stage? stage) => Stage = stage ?? (Stage)this;

    public Stage Stage { get; }

    /// <summary>Whether it was destroyed. It then counts as absent, even for those who still hold a reference.</summary>
    public bool IsGone { get; private set; }

    /// <summary>Counts the calls of <see cref="StopRoutines"/>; a routine from before the last one is over.</summary>
    internal int StopCount { get; private set; }

    /// <summary>Starts a routine that ends with this owner. It runs at once up to its first wait.</summary>
    public Routine Run(Func<Task> routine) => new(this, routine);

    /// <inheritdoc cref="Run(Func{Task})"/>
    public Routine<T> Run<T>(Func<Task<T>> routine) => new(this, routine);

    public void StopRoutines()
    {
        StopCount++;
        Stage.Routines.RequestSweep();
    }

    /// <summary>Disposes a subscription together with this owner, or now if the owner is gone.</summary>
    public void RegisterForDispose(IDisposable subscription)
    {
        if (IsGone)
            subscription.Dispose();
        else
            (subscriptions ??= []).Add(subscription);
    }

    protected void End()
    {
        if (IsGone)
            return;
        IsGone = true;
        foreach (var subscription in subscriptions ?? [])
            Stage.Guard("ending a subscription", subscription.Dispose);
        subscriptions = null;
        Stage.Routines.RequestSweep();
    }

    private protected void ForgetSubscriptions() => subscriptions = null;
}

public static class OwnerExtensions
{
    /// <summary>Ends a subscription together with its owner.</summary>
    public static void DisposeWith(this IDisposable subscription, Owner owner) => owner.RegisterForDispose(subscription);

    /// <summary>The object itself, or null once it is destroyed: <c>target.Alive()?.Show()</c>.</summary>
    public static T? Alive<T>(this T? owner) where T : Owner => owner is { IsGone: false } ? owner : null;
}
