namespace Morvesk;

/// <summary>Moves all figures of a unit. Soldiers do not all act at the same moment.</summary>
public sealed class BattleUnitAnimator(Node node) : Component(node)
{
    const float MaxDelay = 0.6f;

    Animator[] animators = [];

    public void Idle()
    {
        foreach (var animator in animators)
            animator.Trigger("idle");
    }

    public void Charge() => Play("charge");

    public void Damage() => Play("damage");

    public void Combat() => Play("combat");

    public void Ability() => Play("skill");

    public void Death() => Play("death");

    /// <summary>Lets one figure act after a short random delay, which does not depend on the game's speed.</summary>
    public void AnimationPlay(Animator anime, string actname) => anime.Run(async () =>
    {
        await RealSeconds(Stage.Random.Between(0, MaxDelay));
        anime.Trigger(actname);
    });

    protected override void OnStart() => animators = [.. Node.GetAllInChildren<Animator>()];

    void Play(string action)
    {
        foreach (var animator in animators)
            AnimationPlay(animator, action);
    }
}
