namespace QaGameLib.BattleCore;

/// <summary>A unit as it will be just before the first strike. A forecast applies earlier events to it.</summary>
/// <param name="unit">A copy, if anything is applied to it.</param>
/// <param name="leavesFence">Whether the unit loses its fence.</param>
sealed class ForecastUnit(QaUnitParam unit, bool leavesFence)
{
    public QaUnitParam Unit => unit;

    /// <summary>The damage that it has taken so far. It is not yet subtracted from the unit's own health.</summary>
    public int DamageTaken { get; private set; }

    public int HealthLeft => (leavesFence ? unit.HPLocal() : unit.HP()) - DamageTaken;

    public void Hit(int damage)
    {
        DamageTaken += unit.GetDamageAfterProtection(damage, isShot: false);
        unit.StateDelete(StateId.Otate, false);
    }

    /// <summary>The total loss after a strike, and whether the unit dies. For both the strike and the loss, -1 means none.</summary>
    public (int TotalLoss, bool Dies) GetOutcome(int damage) =>
        damage < 0 && DamageTaken == 0 ? (-1, false) : (DamageTaken + Math.Max(0, damage), HealthLeft <= Math.Max(0, damage));
}
