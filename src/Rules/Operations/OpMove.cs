namespace QaGameLib.BattleCore;

public sealed class OpMove : OpBase
{
    public int u; // the unit
    public Position p; // the destination, or the enemy's cell

    public OpMove() : base(OP_TYPE.MOVE)
    {
    }

    public OpMove(int uid, int x, int y) : this()
    {
        u = uid;
        p = new(x, y);
    }

    public override bool Excute()
    {
        if (data.FindCard(u) is not { status: UNIT_STATUS.FIELD } unit || !CanCommand(unit) || !IsInRange(unit))
            return false;
        if (unit.actCnt > 0)
            unit.actCnt--;
        else if (unit.atkCnt > 0)
            unit.atkCnt--;
        else
            return false;
        unit.MoveUntilStopped(p);
        unit.GrantExtraActions();
        return true;
    }

    bool IsInRange(QaUnitParam unit) => unit.EnableRange().Any(entry =>
        entry.type is RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK
        && entry.Pos == p && entry.status == RANGE_STATUS.ENABLE && entry.view != RANGE_VIEW.LOCK);
}
