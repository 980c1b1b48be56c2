namespace Morvesk;

sealed class DeckNumUI : BattlePart, IDeckNumUI
{
    public DeckNumUI(Node node) : base(node)
    {
        Stage.Put<IDeckNumUI>(this);
        Stage.Put(this);
    }

    public void UpdateDeckData()
    {
    }
}
