using R3;

namespace Morvesk;

/// <summary>Reports the states of an animator as they come and go, and logs them.</summary>
public sealed class AnimStateCheck : Component
{
    readonly Animator animator;

    public AnimStateCheck(Animator animator) : base(animator.Node)
    {
        this.animator = animator;
        OnStateEnterObservable.Subscribe(state => LogState("OnStateEnter", state)).DisposeWith(this);
        OnStateExitObservable.Subscribe(state => LogState("OnStateExit", state)).DisposeWith(this);
    }

    public Observable<AnimatorState> OnStateEnterObservable => animator.Entered;

    public Observable<AnimatorState> OnStateExitObservable => animator.Exited;

    void LogState(string eventName, AnimatorState state) =>
        Stage.Log.Write("animator", $"{eventName} ** {Node.Name}:{state.Name}:{state.TagHash}:{state.Layer}");
}
