namespace QaGameLib.BattleCore;

/// <summary>One of those who will fight, as the first blow will find it. A forecast tries on it what happens before.</summary>
/// <param name="unit">A copy, if anything happens.</param>
/// <param name="leavesFence">Nothing covers it any more.</param>
sealed class Draft(QaUnitParam unit, bool leavesFence)
{
    public QaUnitParam Unit => unit;

    /// <summary>The damage that it has taken. The unit itself still has the health of before.</summary>
    public int Hurt { get; private set; }

    public int HealthLeft => (leavesFence ? unit.HPLocal() : unit.HP()) - Hurt;

    public void Hit(int damage)
    {
        Hurt += unit.Reduce(damage, isShot: false);
        unit.StateDelete(StateId.Otate, false);
    }

    /// <summary>What it will have lost after a blow, and whether it falls. A blow of −1 is none, and so is a loss of −1.</summary>
    public (int Loss, bool Falls) After(int blow) =>
        blow < 0 && Hurt == 0 ? (-1, false) : (Hurt + Math.Max(0, blow), HealthLeft <= Math.Max(0, blow));
}
