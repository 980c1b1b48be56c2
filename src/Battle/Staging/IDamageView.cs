namespace Morvesk;

public interface IDamageView
{
    /// <summary>The loss falls onto the unit.</summary>
    /// <param name="isBlow">Somebody has struck it. Other losses may come to several units at once.</param>
    void CreateDamage(int amount, UnitParams unit, bool isBlow = false);
}
