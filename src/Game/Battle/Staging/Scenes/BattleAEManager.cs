namespace Morvesk;

sealed class BattleAEManager : BattlePart, IBattleAEManager
{
    public BattleAEManager(Node node) : base(node)
    {
        Stage.Put<IBattleAEManager>(this);
        Stage.Put(this);
    }

    public Task PlayAE(string name) => Task.CompletedTask;

    public void SetText(string name, int slot, string text)
    {
    }

    public void SetCutin(string name, int slot, UnitParams unit)
    {
    }

    public void FitImage(string name, int slot)
    {
    }

    public void ActiveAE(string name, bool on)
    {
    }
}
