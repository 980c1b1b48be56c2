namespace Morvesk;

sealed class BattleManager : BattlePart, IBattleManager
{
    public BattleManager(Node node) : base(node)
    {
        Stage.Put<IBattleManager>(this);
        Stage.Put(this);
    }

    public Task PlayBattle(BattleData data) => Task.CompletedTask;
}
