namespace Morvesk;

sealed class ClosedPanelView : BattlePart, IClosedPanelView
{
    public ClosedPanelView(Node node) : base(node)
    {
        Stage.Put<IClosedPanelView>(this);
        Stage.Put(this);
    }

    public void ResetView()
    {
    }
}
