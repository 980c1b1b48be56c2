using R3;

namespace Morvesk;

/// <summary>Ends the scene of a duel or an ambush when its animator leaves a state with this tag.</summary>
sealed class DuelState : BattlePart
{
    public const string Tag = "duel";

    public DuelState(Animator animator) : base(animator.Node) =>
        animator.Exited.Where(static state => state.TagHash > 0).Subscribe(_ => AbilityBattleManager.SceneEnd()).DisposeWith(this);
}
