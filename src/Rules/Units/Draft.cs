namespace QaGameLib.BattleCore;

/// <summary>A unit as it will be just before the first strike. A forecast applies earlier events to it.</summary>
/// <param name="unit">A copy, if anything is applied to it.</param>
/// <param name="leavesFence">Whether the unit loses its fence.</param>
sealed class Draft(QaUnitParam unit, bool leavesFence)
{
    public QaUnitParam Unit => unit;

    /// <summary>The damage that it has taken so far. It is not yet subtracted from the unit's own health.</summary>
    public int Hurt { get; private set; }

    public int HealthLeft => (leavesFence ? unit.HPLocal() : unit.HP()) - Hurt;

    public void Hit(int damage)
    {
        Hurt += unit.Reduce(damage, isShot: false);
        unit.StateDelete(StateId.Otate, false);
    }

    /// <summary>The total loss after a strike, and whether the unit dies. For both the strike and the loss, -1 means none.</summary>
    public (int Loss, bool Falls) After(int blow) =>
        blow < 0 && Hurt == 0 ? (-1, false) : (Hurt + Math.Max(0, blow), HealthLeft <= Math.Max(0, blow));
}
