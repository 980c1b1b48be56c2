namespace QaGameLib.BattleCore;

/// <summary>
/// A timed status of one unit. Many states only have to be there. There is one small class for each that does or asks more;
/// <see cref="StateFactory"/> lists them.
/// </summary>
public class QaState
{
    const int ForGood = 99;

    internal QaState()
    {
    }

    public AbilityContents contents { get; private set; } = null!;
    public int ID => contents.ID;

    /// <summary>Turn ends of either side that the state lasts; from 99 on it lasts for good.</summary>
    public int turn { get; private set; }
    public int elapsedTurn { get; private set; }

    /// <summary>Turns of both sides until it ends, the one that runs included; none if it lasts for good.</summary>
    public int? TurnsLeft => turn < ForGood ? turn - elapsedTurn : null;

    public int useCnt { get; private set; }

    /// <summary>Uses in the current turn.</summary>
    public int actCnt { get; private set; }

    /// <summary>The amount of a bonus, a healing, a change of cost.</summary>
    public int variable { get; set; }

    /// <summary>Whether its value is to be read beside its name, since no number of the unit shows it.</summary>
    public virtual bool TellsAmount => false;

    /// <summary>When the state acts by itself.</summary>
    internal virtual StateUse UsedAt => StateUse.Never;

    /// <summary>Whether it can do anything now. If not, it tells nothing and is not used up.</summary>
    protected virtual bool HasOccasion => true;

    /// <summary>All others end when a unit leaves the board.</summary>
    internal virtual bool StaysWithCard => false;

    /// <summary>What the effect that gives the state needs because of it.</summary>
    internal virtual EffectNeeds Needs => EffectNeeds.None;

    /// <summary>The turns and the value that it can be given with. No death check follows, so none may take all health.</summary>
    internal virtual Wanted Turns => Wanted.Turns;
    internal virtual Wanted Value => Wanted.Any;

    protected QaUnitParam unit { get; private set; } = null!;
    protected SDataPool master => unit.manager.master;

    /// <summary>Whether master data end the state on this occasion.</summary>
    public bool IsNegativeId(int negativeId) => contents.out_time.Contains(negativeId);

    public void TurnStart()
    {
        actCnt = 0;
        AtTurnStart();
    }

    public void TurnEnd()
    {
        if (turn < ForGood)
            elapsedTurn++;
        if (elapsedTurn >= turn)
            unit.StateDelete(ID, true);
    }

    /// <summary>Uses the state, as often in a turn as its record allows.</summary>
    public void Effect()
    {
        if (actCnt >= contents.count || !HasOccasion)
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

    /// <summary>A new state of this kind, which begins to work on the unit.</summary>
    internal QaState BeginOn(QaUnitParam other, AbilityContents record, int turns, int uses, int value)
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

    /// <summary>The unit is given the same state once more. True when this one has settled it, false when a new one takes its place.</summary>
    internal virtual bool Absorb(int value)
    {
        unit.states.Remove(this);
        return false;
    }

    protected virtual void Begin(int value) => variable = value;

    /// <summary>At the start of its side's turn, when the unit's actions are counted anew.</summary>
    protected virtual void AtTurnStart()
    {
    }

    /// <summary>What a use does; the value shows it on the screen. Whoever dies of a loss that it names is taken off the board.</summary>
    protected virtual void Act(QaValue value)
    {
    }

    /// <summary>Takes back what the state did to the unit when it came.</summary>
    protected virtual void Undo()
    {
    }
}
