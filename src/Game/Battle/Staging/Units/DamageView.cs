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

    /// <summary>What a unit would lose, over its head.</summary>
    /// <param name="label">0 for the acting side, 1 for the other.</param>
    public void ViewDamage(int label, int damage, UnitParams unit, bool falls)
    {
    }

    public void ReleaseDamage()
    {
    }
}
