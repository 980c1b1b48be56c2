namespace Morvesk;

sealed class DisconnectView : BattlePart, IDisconnectView
{
    public DisconnectView(Node node) : base(node)
    {
        Stage.Put<IDisconnectView>(this);
        Stage.Put(this);
    }

    public void Show(string message)
    {
    }

    public void SetTime(string text)
    {
    }

    public void Hide()
    {
    }
}
