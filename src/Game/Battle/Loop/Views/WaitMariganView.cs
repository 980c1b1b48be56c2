namespace Morvesk;

sealed class WaitMariganView : BattlePart, IWaitMariganView
{
    public WaitMariganView(Node node) : base(node)
    {
        Stage.Put<IWaitMariganView>(this);
        Stage.Put(this);
    }

    public void UpdateWaitMarigan(bool flag)
    {
    }
}
