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

    // The targets were chosen from the trash.
    bool wantsTrash;

    /// <summary>The targets of the block that runs now.</summary>
    internal QaUnitParam[] _targets { get; set; } = [];

    /// <summary>Its targets that are still alive. Those that have died on the way lie in the trash, as good as new.</summary>
    public QaUnitParam[] EffectTargets() =>
        Array.FindAll(_targets, target => !target.isdead && (wantsTrash || target.status != UNIT_STATUS.DESTROY));

    internal void TakeTargets(QaUnitParam[] targets)
    {
        _targets = targets;
        wantsTrash = Array.Exists(targets, target => target.status == UNIT_STATUS.DESTROY);
    }
}
