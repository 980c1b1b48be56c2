using R3;

namespace Morvesk;

/// <summary>Reports the states of an animator as they come and go, and logs them.</summary>
public sealed class AnimStateCheck : Component
{
    readonly Animator animator;

    public AnimStateCheck(Animator animator) : base(animator.Node)
    {
        this.animator = animator;
        OnStateEnterObservable.Subscribe(state => Write("OnStateEnter", state)).EndWith(this);
        OnStateExitObservable.Subscribe(state => Write("OnStateExit", state)).EndWith(this);
    }

    public Observable<AnimatorState> OnStateEnterObservable => animator.Entered;

    public Observable<AnimatorState> OnStateExitObservable => animator.Left;

    void Write(string happening, AnimatorState state) =>
        Stage.Log.Write("animator", $"{happening} ** {Node.Name}:{state.Name}:{state.TagHash}:{state.Layer}");
}
