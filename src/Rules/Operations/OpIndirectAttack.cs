namespace QaGameLib.BattleCore;

/// <summary>A ranged attack. Mounted archers can move first.</summary>
public sealed class OpIndirectAttack : OpBase
{
    public int u; // the attacker
    public int tid; // the target
    public Position p = Position.Default; // the cell to move to first

    public OpIndirectAttack() : base(OP_TYPE.INDIRECT_ATTACK)
    {
    }

    public OpIndirectAttack(int uid, int targetUid, Position? cell) : this()
    {
        u = uid;
        tid = targetUid;
        p = cell ?? Position.Default;
    }

    public override bool Excute()
    {
        if (data.FindCard(u) is not { status: UNIT_STATUS.FIELD } unit || !CanCommand(unit)
            || data.FindCard(tid) is not { status: UNIT_STATUS.FIELD } target || !IsInRange(unit, target))
            return false;
        if (unit.actCnt > 0)
            unit.actCnt--;
        else if (unit.atkCnt > 0)
            unit.atkCnt--;
        else if (unit.indirectAtkCnt > 0)
            unit.indirectAtkCnt--;
        else
            return false;
        unit.IndirectAttack(target, p);
        unit.GrantExtraActions();
        return true;
    }

    bool IsInRange(QaUnitParam unit, QaUnitParam target)
    {
        var kind = p == Position.Default ? RANGE_TYPE.INDIRECT_ATTACK : RANGE_TYPE.MOVE_INDIRECT_ATTACK;
        return unit.EnableRange().Any(entry => entry.type == kind && entry.Pos == target.pos && entry.MovePos == p
            && entry.status == RANGE_STATUS.ENABLE && entry.view != RANGE_VIEW.LOCK);
    }
}
