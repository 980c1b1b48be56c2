namespace QaGameLib.BattleCore;

/// <summary>Everything that has effects: a card's ability, a formation or the weather.</summary>
public abstract class QaAbilityBase(SDataPool master)
{
    /// <summary>null for abilities that are only displayed.</summary>
    public QaGameManager manager { get; protected init; } = null!;

    internal SDataPool master { get; } = master;

    /// <summary>The unit that uses the ability. Its current side is the acting side.</summary>
    public QaUnitParam user { get; protected set; } = null!;

    /// <summary>The damage, for effects that create one card per point. No rule sets it.</summary>
    public int damage { get; set; }

    /// <summary>The number of units killed by earlier effects of this firing.</summary>
    public int deads { get; set; }

    /// <summary>The cell from which patterns are measured.</summary>
    public Position fromPos { get; protected set; }

    // The zone in which each target was found.
    UNIT_STATUS[] zones = [];

    /// <summary>The targets of the current block.</summary>
    internal QaUnitParam[] _targets { get; private set; } = [];

    /// <summary>
    /// The targets that are still alive and in play. Those that died or returned to the deck meanwhile were reset, and no longer count unless they
    /// were found in that zone.
    /// </summary>
    public QaUnitParam[] EffectTargets() => [.. _targets.Where((target, index) =>
        !target.isdead && (target.status == zones[index] || target.status is not (UNIT_STATUS.DECK or UNIT_STATUS.DESTROY)))];

    internal void SetTargets(QaUnitParam[] targets)
    {
        _targets = targets;
        zones = Array.ConvertAll(targets, target => target.status);
    }
}
