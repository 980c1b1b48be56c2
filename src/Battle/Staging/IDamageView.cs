namespace Morvesk;

public interface IDamageView
{
    /// <summary>Shows a loss of health over the unit.</summary>
    /// <param name="isFromAttack">Whether a unit has struck it. Other losses may hit several units at once.</param>
    void CreateDamage(int amount, UnitParams unit, bool isFromAttack = false);
}
