namespace QaGameAI;

/// <summary>Let a unit move, attack or shoot, if that is worth more than staying. The stay must be weighted first.</summary>
public sealed class tryMoveOper(QaUnitParam unit, QaUnitRange act, tryStayHere stay, Valuemap valuemap)
    : abstractTryBoardLocator(unit, act.Pos, valuemap)
{
    QaUnitParam? target;

    public QaUnitRange act { get; } = act;

    bool IsShot => act.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK;

    bool IsWasted => act.type == RANGE_TYPE.ATTACK ? datum.IsWastedBlow(target!) : IsShot && datum.IsWastedShot(target!);

    // Nobody stays on the far edge.
    bool EndsInMarsh => act.type switch
    {
        RANGE_TYPE.MOVE => !datum.IsFarEdge(pos) && IsHeldAt(pos),
        RANGE_TYPE.MOVE_INDIRECT_ATTACK => IsHeldAt(act.MovePos),
        _ => false,
    };

    // Whoever does not care to fight soldiers, as beginners do, does not see either what these could do to him.
    bool IsGift => act.type == RANGE_TYPE.MOVE && datum.role != UNIT_ROLE.LEADER && Likes(cellattr.E_OTHER)
        && !IsBreakthrough && datum.IsLostAt(pos);

    // A leader who does not care to fight soldiers neither walks into greater danger, nor pays for a blow that fells nobody.
    bool IsReckless => datum.role == UNIT_ROLE.LEADER && !Likes(cellattr.E_OTHER) && act.type switch
    {
        RANGE_TYPE.MOVE => datum.DangerAt(pos) > datum.DangerAt(datum.pos),
        RANGE_TYPE.ATTACK => datum.GetPredictionData(target!) is { IsEnemyUnitDead: false, PlayerDamage: > 0 },
        _ => false,
    };

    bool IsBreakthrough => datum.BreaksThrough && (datum.IsFarEdge(pos) || datum.IsFarEdge(pos.Ahead(new(0, -1), datum.owner)));

    bool IsForward => pos.x == datum.pos.x && (datum.owner == Actor.PLAYER ? pos.y < datum.pos.y : pos.y > datum.pos.y);

    public override void calcurateWeight(cellmap board)
    {
        var cell = board.get(pos)!;
        target = cell.enemy;
        postFlags(cell);
        if (cell.e_boss_distance < board.get(datum.pos)!.e_boss_distance)
            postFlag(cellattr.E_BOSS_APPROACH);
        if (target != null)
            postFlag(cellattr.TARGET_RATE, target.sdata.ev);
        if (IsShot)
            postFlag(cellattr.INDIRECT_FIRST);
        var wins = target != null && target == board.e_boss && Defeats(target);
        if (wins)
            postFlag(cellattr.MY_CHANCE);
        if (IsForward)
            postFlag(cellattr.FORWARD);
        disabled = !isMarked || weight <= stay.weight || IsWasted || EndsInMarsh && !wins || IsGift || IsReckless;
    }

    public override OpBase getOPer() => act.type switch
    {
        RANGE_TYPE.INDIRECT_ATTACK => new OpIndirectAttack(datum.uid, target!.uid, null),
        RANGE_TYPE.MOVE_INDIRECT_ATTACK => new OpIndirectAttack(datum.uid, target!.uid, act.MovePos),
        _ => new OpMove(datum.uid, pos.x, pos.y),
    };

    public override string ToString() => Text($"{act.type} ({datum.pos}) => ({pos}) ");

    bool Defeats(QaUnitParam leader) => IsShot ? datum.IsDefeatIndirect(leader) : datum.IsDefeat(leader);
}
