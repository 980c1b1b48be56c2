namespace QaGameLib.BattleCore;

/// <summary>Whatever makes effects happen: a card's ability, a formation, the weather.</summary>
public abstract class QaAbilityBase(SDataPool master)
{
    /// <summary>None for abilities that card screens only list.</summary>
    public QaGameManager manager { get; protected init; } = null!;

    internal SDataPool master { get; } = master;

    /// <summary>The unit that acts; its side at the moment is the side that acts.</summary>
    public QaUnitParam user { get; protected set; } = null!;

    /// <summary>An amount for effects that make as many cards as damage was done. No rule sets it.</summary>
    public int damage { get; set; }

    /// <summary>Units that an earlier effect of this firing has killed.</summary>
    public int deads { get; set; }

    /// <summary>The cell from which patterns are measured.</summary>
    public Position fromPos { get; protected set; }

    // Where each of the targets was found.
    UNIT_STATUS[] zones = [];

    /// <summary>The targets of the block that runs now.</summary>
    internal QaUnitParam[] _targets { get; private set; } = [];

    /// <summary>
    /// Its targets that are still alive and in play. Those that have died or ridden home on the way lie in the trash or the
    /// deck as good as new, and are out of reach unless they were found there.
    /// </summary>
    public QaUnitParam[] EffectTargets() => [.. _targets.Where((target, index) =>
        !target.isdead && (target.status == zones[index] || target.status is not (UNIT_STATUS.DECK or UNIT_STATUS.DESTROY)))];

    internal void TakeTargets(QaUnitParam[] targets)
    {
        _targets = targets;
        zones = Array.ConvertAll(targets, target => target.status);
    }
}
