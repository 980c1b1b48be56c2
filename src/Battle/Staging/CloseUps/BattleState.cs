using R3;

namespace Morvesk;

/// <summary>Ends the close-up of a fight when its animator leaves a state with this tag.</summary>
sealed class BattleState : BattlePart
{
    public const string Tag = "fight";

    public BattleState(Animator animator) : base(animator.Node) =>
        animator.Exited.Where(static state => state.TagHash > 0).Subscribe(_ => BattleManager.SceneEnd()).DisposeWith(this);
}
