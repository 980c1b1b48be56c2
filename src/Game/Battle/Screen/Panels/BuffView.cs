namespace Morvesk;

sealed class BuffView : BattlePart, IBuffView
{
    public BuffView(Node node) : base(node)
    {
        Stage.Put<IBuffView>(this);
        Stage.Put(this);
    }

    public void CreateBuff(int amount, UnitParams unit, bool up)
    {
    }
}
