namespace Morvesk;

sealed class AbilityBattleManager : BattlePart, IAbilityBattleManager
{
    public AbilityBattleManager(Node node) : base(node)
    {
        Stage.Put<IAbilityBattleManager>(this);
        Stage.Put(this);
    }

    public Task PlayDuel(UnitValue? upA, UnitValue? upT, bool firstAttack) => Task.CompletedTask;

    public Task PlayHukuhei() => Task.CompletedTask;
}
