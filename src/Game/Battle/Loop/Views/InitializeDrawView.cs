namespace Morvesk;

sealed class InitializeDrawView : BattlePart, IInitializeDrawView
{
    public InitializeDrawView(Node node) : base(node)
    {
        Stage.Put<IInitializeDrawView>(this);
        Stage.Put(this);
    }

    public void Open(int slots, bool canAccept, bool isTimed)
    {
    }

    public void SetExplanation(string text)
    {
    }

    public void SetStatus(string text)
    {
    }

    public void DrawCard(UnitParams unit, int slot)
    {
    }

    public void DrawEnemyCard(UnitParams unit, int slot)
    {
    }

    public void ReturnCard(UnitParams unit)
    {
    }

    public void SetMariganCount(int seconds)
    {
    }

    public void EndMariganCount()
    {
    }

    public void HideAccept()
    {
    }

    public void HidePanels()
    {
    }

    public void Close()
    {
    }
}
