namespace QaGameLib.BattleCore;

/// <summary>
/// A timed state of one unit. For many states the rules only check whether a unit has them. Each of the others has a small class, listed in
/// <see cref="StateFactory"/>.
/// </summary>
public class QaState
{
    const int Permanent = 99;

    internal QaState()
    {
    }

    public AbilityContents contents { get; private set; } = null!;
    public int ID => contents.ID;

    /// <summary>The duration in turn ends, counting both sides; from 99 on it is permanent.</summary>
    public int turn { get; private set; }
    public int elapsedTurn { get; private set; }

    /// <summary>The remaining turns of both sides, including the current one; null if the state is permanent.</summary>
    public int? TurnsLeft => turn < Permanent ? turn - elapsedTurn : null;

    public int useCnt { get; private set; }

    /// <summary>Uses in the current turn.</summary>
    public int actCnt { get; private set; }

    /// <summary>The size of a bonus, of healing, or of a change in cost.</summary>
    public int variable { get; set; }

    /// <summary>Whether to show the value beside the state's name, because none of the unit's numbers includes it.</summary>
    public virtual bool ShowsAmount => false;

    /// <summary>When the state acts by itself.</summary>
    internal virtual StateTiming ActivatesOn => StateTiming.Never;

    /// <summary>Whether the state can do anything now. If not, it is neither reported nor used up.</summary>
    protected virtual bool CanAct => true;

    /// <summary>Whether the state stays when the unit leaves the board.</summary>
    internal virtual bool StaysWithCard => false;

    /// <summary>What an effect that gives this state requires.</summary>
    internal virtual EffectNeeds Needs => EffectNeeds.None;

    /// <summary>The durations and values that are allowed. No death check follows, so the state must never take all health.</summary>
    internal virtual Requirement AllowedTurns => Requirement.Turns;
    internal virtual Requirement AllowedValues => Requirement.Any;

    protected QaUnitParam unit { get; private set; } = null!;
    protected SDataPool master => unit.manager.master;

    /// <summary>Whether the master data end the state on this occasion.</summary>
    public bool IsNegativeId(int negativeId) => contents.out_time.Contains(negativeId);

    public void TurnStart()
    {
        actCnt = 0;
        OnTurnStart();
    }

    public void TurnEnd()
    {
        if (turn < Permanent)
            elapsedTurn++;
        if (elapsedTurn >= turn)
            unit.StateDelete(ID, true);
    }

    /// <summary>Uses the state, at most as often per turn as its record allows.</summary>
    public void Effect()
    {
        if (actCnt >= contents.count || !CanAct)
            return;
        actCnt++;
        var value = new QaValue();
        Act(value);
        value.units = unit.Copy();
        unit.manager.AddTL(new(TL_Type.STATE_MOVE) { user = unit.owner, what = ID, values = [value] });
        if (value.hpDown is null)
            return;
        unit.CheckKeigoUnitDead();
        unit.DeadTimeline(true);
    }

    public void Delete(bool enableTimeLine)
    {
        Undo();
        unit.states.Remove(this);
        if (enableTimeLine)
            unit.manager.AddTL(new(TL_Type.STATE_DEL) { user = unit.owner, what = ID, values = [new(unit.Copy())] });
    }

    /// <summary>Creates a new state of this kind and applies it to the unit. The caller adds it to the unit's states.</summary>
    internal QaState ApplyTo(QaUnitParam other, AbilityContents record, int turns, int uses, int value)
    {
        var state = CopyFor(other);
        (state.contents, state.turn, state.useCnt) = (record, turns, uses);
        state.Begin(value);
        return state;
    }

    internal QaState CopyFor(QaUnitParam other)
    {
        var copy = (QaState)MemberwiseClone();
        copy.unit = other;
        return copy;
    }

    /// <summary>Called when the unit gets the same state again. Returns true if this one handled it, false if a new one must replace it.</summary>
    internal virtual bool TryReapply(int value)
    {
        unit.states.Remove(this);
        return false;
    }

    protected virtual void Begin(int value) => variable = value;

    /// <summary>Runs at the start of its side's turn, after the unit's actions were reset.</summary>
    protected virtual void OnTurnStart()
    {
    }

    /// <summary>Carries out one use, and stores the result in the value for display. If that contains a loss of health, a death check follows.</summary>
    protected virtual void Act(QaValue value)
    {
    }

    /// <summary>Reverts what the state changed when it began.</summary>
    protected virtual void Undo()
    {
    }
}
