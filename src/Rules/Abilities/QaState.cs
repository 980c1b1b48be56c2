namespace QaGameLib.BattleCore;

/// <summary>A timed status of one unit. Many states only have to be there; those below act when they come, are used and go.</summary>
public sealed class QaState
{
    const int ForGood = 99;

    // Reassigned only for the copy of a state that goes to another unit.
    QaUnitParam unit;

    internal QaState(QaUnitParam unit, AbilityContents contents, int turn, int useCnt, int value)
    {
        this.unit = unit;
        this.contents = contents;
        this.turn = turn;
        this.useCnt = useCnt;
        Begin(value);
    }

    public AbilityContents contents { get; }
    public int ID => contents.ID;

    /// <summary>Turn ends of either side that the state lasts; from 99 on it lasts for good.</summary>
    public int turn { get; }
    public int elapsedTurn { get; private set; }

    /// <summary>Turns of both sides until it ends, the one that runs included; none if it lasts for good.</summary>
    public int? TurnsLeft => turn < ForGood ? turn - elapsedTurn : null;

    public int useCnt { get; }

    /// <summary>Uses in the current turn.</summary>
    public int actCnt { get; private set; }

    /// <summary>The amount of a bonus, a healing, a change of cost.</summary>
    public int variable { get; set; }

    SDataPool master => unit.manager.master;

    /// <summary>Whether master data end the state on this occasion.</summary>
    public bool IsNegativeId(int negativeId) => contents.out_time.Contains(negativeId);

    public void TurnStart()
    {
        actCnt = 0;
        switch (ID)
        {
            case StateId.Bousou:
                unit.actCnt = unit.atkCnt = 0;
                unit.MoveOn(unit.pos.Ahead(FarthestAhead(), unit.owner));
                break;
            case StateId.Hukuhei:
                unit.actCnt = 0;
                unit.atkCnt = 1;
                break;
        }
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
        if (actCnt >= contents.count)
            return;
        actCnt++;
        var value = new QaValue();
        switch (ID)
        {
            case StateId.Hunjin:
                unit.actCnt = 1;
                break;
            case StateId.DoubleAttack:
                unit.atkCnt = 2;
                break;
            case StateId.Recovery:
                value.hpUp = unit.Heal(variable);
                break;
            case StateId.Volley:
                unit.indirectAtkCnt = variable;
                break;
        }
        value.units = unit.Copy();
        unit.manager.AddTL(new(TL_Type.STATE_MOVE) { user = unit.owner, what = ID, values = [value] });
    }

    public void Delete(bool enableTimeLine)
    {
        Undo();
        unit.states.Remove(this);
        if (enableTimeLine)
            unit.manager.AddTL(new(TL_Type.STATE_DEL) { user = unit.owner, what = ID, values = [new(unit.Copy())] });
    }

    /// <summary>Takes back what the state did to the unit when it came.</summary>
    internal void Undo()
    {
        switch (ID)
        {
            case StateId.Miryo or StateId.TakenOver:
                unit.ChangeSides(unit.master);
                break;
            case StateId.HealthUp:
                unit.hp = Math.Min(unit.HPLocal(), unit.maxhp);
                break;
            case StateId.Sacrifice:
                unit.atk -= variable;
                unit.hp += variable;
                break;
            case StateId.OtherMoves:
                unit.moveRange = master.Moves(unit.sdata.attribute);
                break;
            case StateId.OtherShots:
                unit.indirectAtkRange = master.Shots(unit.sdata.attribute);
                break;
        }
    }

    internal QaState CopyFor(QaUnitParam other)
    {
        var copy = (QaState)MemberwiseClone();
        copy.unit = other;
        return copy;
    }

    void Begin(int value)
    {
        switch (ID)
        {
            case StateId.Miryo:
                unit.atk = unit.maxatk;
                unit.ChangeSides(unit.owner.Reverse());
                break;
            case StateId.TakenOver:
                unit.ChangeSides(unit.owner.Reverse());
                break;
            case StateId.Sekizyo:
                unit.actCnt = unit.atkCnt = unit.indirectAtkCnt = 0;
                break;
            case StateId.Sacrifice:
                variable = Math.Max(0, unit.HPLocal() - value);
                unit.atk += variable;
                unit.hp -= variable;
                break;
            case StateId.OtherMoves:
                unit.moveRange = master.Moves(value);
                break;
            case StateId.OtherShots:
                unit.indirectAtkRange = master.Shots(value);
                break;
            default:
                variable = value;
                break;
        }
    }

    Position FarthestAhead() =>
        unit.moveRange.Where(offset => offset.x == 0).OrderBy(offset => offset.y).FirstOrDefault();
}
