namespace Morvesk;

public interface IDamageView
{
    /// <summary>The loss rises from the unit's head.</summary>
    void CreateDamage(int amount, UnitParams unit);
}
