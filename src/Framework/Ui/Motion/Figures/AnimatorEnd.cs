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
        animator.Left.Where(state => states.Contains(state.Name)).Subscribe(_ => Tell()).EndWith(this);

    void Tell()
    {
        foreach (var receiver in Node.GetAll<Component>().Where(component => component.Node == Node).OfType<IRecieveAnimatorState>().ToArray())
            receiver.OnRecieve();
    }
}
