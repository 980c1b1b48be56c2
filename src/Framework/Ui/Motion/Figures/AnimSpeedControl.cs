namespace Morvesk;

/// <summary>Sets the speed of two figures at once, one for each side.</summary>
public sealed class AnimSpeedControl(Node node, Node playerunit, Node enemyunit) : Component(node)
{
    Animator?[] animators = [];

    public float AnimSpeed { get; set; } = 1;

    /// <summary>Whether the speeds are applied.</summary>
    public bool AnimStart { get; set; }

    protected override void OnStart() => animators = [FindAnimator(playerunit), FindAnimator(enemyunit)];

    protected override void OnUpdate()
    {
        if (!AnimStart)
            return;
        foreach (var animator in animators)
            animator?.Speed = AnimSpeed;
    }

    static Animator? FindAnimator(Node unit) => unit.Children.Select(child => child.Get<Animator>()).LastOrDefault(animator => animator is not null);
}
