namespace QaGameAI;

/// <summary>Let a unit move, attack or shoot, if that is worth more than staying. Staying must be weighed first.</summary>
public sealed partial class tryMoveOper(QaUnitParam unit, QaUnitRange act, tryStayHere stay, Valuemap valuemap)
    : abstractTryBoardLocator(unit, act.Pos, valuemap)
{
    // Multiple of the risk's weight that an escape is worth: others may soon take the safe cell.
    const int EscapeFactor = 5;

    // The enemy on the target cell, and the first one that the unit fights: a charge may meet others on its way.
    QaUnitParam? target, opponent;

    public QaUnitRange act { get; } = act;

    bool IsShot => act.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK;

    bool IsCellAhead => datum.owner == Actor.PLAYER ? pos.y < datum.pos.y : pos.y > datum.pos.y;

    bool IsStraightAhead => pos.x == datum.pos.x && IsCellAhead;

    public override void calcurateWeight(cellmap board)
    {
        var cell = board.get(pos)!;
        (target, opponent) = (cell.enemy, datum.FindOpponent(act));
        AddWeightOf(cell);
        if (cell.e_boss_distance < board.get(datum.pos)!.e_boss_distance)
            postFlag(cellattr.E_BOSS_APPROACH);
        if (target != null)
            postFlag(cellattr.TARGET_RATE, target.sdata.ev);
        if (IsShot)
            postFlag(cellattr.INDIRECT_FIRST);
        var wins = (target ?? opponent) is { } enemy && enemy == board.e_boss && (CanDefeat(enemy) || IsSoldier && HasForesight && enemy.CanBeKilledThisTurn());
        if (wins)
            postFlag(cellattr.MY_CHANCE);
        if (IsStraightAhead)
            postFlag(cellattr.FORWARD);
        AddLossWeight();
        AddFutureWeightOf(AssumedEndPosition);
        if (IsEscape && !WouldBeAtRisk)
            postFlag(cellattr.MY_RISK, -EscapeFactor * GetWeight(cellattr.MY_RISK));
        disabled = (!hasFlags || weight <= stay.weight) && !IsEscape
            || IsWasted || !wins && IsBlunder;
    }

    public override OpBase getOPer() => act.type switch
    {
        RANGE_TYPE.INDIRECT_ATTACK => new OpIndirectAttack(datum.uid, target!.uid, null),
        RANGE_TYPE.MOVE_INDIRECT_ATTACK => new OpIndirectAttack(datum.uid, target!.uid, act.MovePos),
        _ => new OpMove(datum.uid, pos.x, pos.y),
    };

    public override string ToString() => Text($"{act.type} ({datum.pos}) => ({pos}) ");

    /// <summary>Where the unit will stand. An attacker counts as staying, since it may not win the cell.</summary>
    Position AssumedEndPosition => act.type switch { RANGE_TYPE.MOVE when opponent == null => pos, RANGE_TYPE.MOVE_INDIRECT_ATTACK => act.MovePos, _ => datum.pos };

    void AddLossWeight()
    {
        if (!HasForesight || opponent == null || opponent.role == UNIT_ROLE.LEADER)
            return;
        var forecast = datum.GetPredictionData(opponent, act);
        if (forecast.IsEnemyUnitDead)
            postFlag(cellattr.E_FALL);
        // Falling is no loss for a unit that is lost where it stands.
        if (forecast.IsPlayerUnitDead && (!HasNothingToLose || IsDesirable(cellattr.MY_FALL)))
            postFlag(cellattr.MY_FALL);
    }

    bool CanDefeat(QaUnitParam leader) => IsShot ? datum.IsDefeatIndirect(leader) : datum.IsDefeat(leader);
}
