using R3;

namespace Morvesk;

/// <summary>Is told when an animator on its node leaves a state.</summary>
public interface IRecieveAnimatorState
{
    void OnRecieve();
}

/// <summary>Tells every <see cref="IRecieveAnimatorState"/> on the animator's node when one of these states is left.</summary>
public sealed class AnimatorEnd : Component
{
    public AnimatorEnd(Animator animator, params string[] states) : base(animator.Node) =>
        animator.Exited.Where(state => states.Contains(state.Name)).Subscribe(_ => NotifyReceivers()).DisposeWith(this);

    void NotifyReceivers()
    {
        foreach (var receiver in Node.GetAllInChildren<Component>().Where(component => component.Node == Node).OfType<IRecieveAnimatorState>().ToArray())
            receiver.OnRecieve();
    }
}
