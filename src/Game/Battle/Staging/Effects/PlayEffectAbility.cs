namespace Morvesk;

sealed class PlayEffectAbility : BattlePart, IPlayEffectAbility
{
    public PlayEffectAbility(Node node) : base(node)
    {
        Stage.Put<IPlayEffectAbility>(this);
        Stage.Put(this);
    }

    public Task PlayingAbility(AbilityPlayBase timeline, UnitValue value, BattleCommandBase command) => Task.CompletedTask;
}
