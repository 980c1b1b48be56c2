namespace Morvesk;

sealed class DamageView : BattlePart, IDamageView
{
    public DamageView(Node node) : base(node)
    {
        Stage.Put<IDamageView>(this);
        Stage.Put(this);
    }

    public void CreateDamage(int amount, UnitParams unit)
    {
    }
}
