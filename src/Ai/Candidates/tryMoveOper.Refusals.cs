namespace QaGameAI;

// What is not done, however much its cell may weigh.
public sealed partial class tryMoveOper
{
    bool IsFoolish => EndsInMarsh || EndsInDeath || IsGift || IsPoor || IsReckless || LosesByDrawing;

    bool IsWasted => opponent != null && (IsShot ? datum.IsWastedShot(opponent) : datum.IsWastedBlow(opponent, IsDoomed));

    // Nobody stays on the far edge.
    bool EndsInMarsh => act.type switch
    {
        RANGE_TYPE.MOVE => !datum.IsFarEdge(pos) && IsHeldAt(pos),
        RANGE_TYPE.MOVE_INDIRECT_ATTACK => IsHeldAt(act.MovePos),
        _ => false,
    };

    // A rider who runs wild dies on the far edge, where others break through.
    bool EndsInDeath => act.type == RANGE_TYPE.MOVE && datum.Bousou() && datum.BreaksThrough && datum.IsFarEdge(pos);

    // Whoever does not care to fight soldiers, like a beginner, does not see either what these could do to him.
    bool IsGift => act.type == RANGE_TYPE.MOVE && IsSoldier && Likes(cellattr.E_OTHER)
        && !IsBreakthrough && datum.IsLostAt(pos);

    bool LosesByDrawing => datum.BreaksThrough && datum.IsFarEdge(pos) && datum.DrawsTooMany(TriggerType.RETURN) && TakesCell;

    // Whoever fells an enemy goes where he stood.
    bool TakesCell => !IsShot && (opponent == null || datum.GetPredictionData(opponent).IsEnemyUnitDead);

    bool IsPoor => Foresees && IsSoldier
        && (opponent != null && datum.IsPoorAttack(opponent, act, IsDoomed) || act.type == RANGE_TYPE.MOVE && IsPoorStep);

    bool IsPoorStep => datum.IsSentBackFrom(pos) || !IsBreakthrough && (stay.CouldFellSomebody || IsRiskier || IsOutOfPlace);

    // Into danger, or from danger into more of it, however much he could do from there next turn.
    bool IsRiskier => IsAtRisk && (!stay.IsAtRisk || datum.DangerAt(pos) > datum.DangerAt(datum.pos));

    // Whoever cannot act next turn stays with his own, and whoever cannot hurt anybody does not go ahead.
    bool IsOutOfPlace => !IsEscape && (datum.IsHeldNextTurn() || IsAhead && datum.ATK() <= 0 && !datum.BreaksThrough);

    // Whoever could fall where he stands harms whom he can, rather than to fall for nothing. Riders would sooner break through.
    bool IsDoomed => stay.IsAtRisk && IsSoldier && datum.ATK() > 0 && !CanBreakThrough;

    bool CanBreakThrough => datum.BreaksThrough && !datum.Bousou() && datum.pos + datum.Forward is var ahead
        && datum.IsFarEdge(ahead) && datum.manager.data.FindCard(ahead) == null;

    // A leader who does not care to fight soldiers neither walks into greater danger, nor pays for a blow that fells nobody, or with his life.
    bool IsReckless => !IsSoldier && !Likes(cellattr.E_OTHER) && act.type switch
    {
        RANGE_TYPE.MOVE => datum.DangerAt(pos) > datum.DangerAt(datum.pos),
        RANGE_TYPE.ATTACK => datum.GetPredictionData(opponent!) is { IsEnemyUnitDead: false, PlayerDamage: > 0 } or { IsPlayerUnitDead: true },
        _ => false,
    };

    // Whatever else the cells are worth, who foresees may go where there is less danger: a soldier if he could fall where he stands, a leader always.
    bool IsEscape => act.type is RANGE_TYPE.MOVE or RANGE_TYPE.MOVE_INDIRECT_ATTACK && (stay.IsAtRisk || Foresees && !IsSoldier)
        && datum.DangerAt(End) < datum.DangerAt(datum.pos);

    // Who foresees also thinks of what happens to a rider before he gets through.
    bool IsBreakthrough => datum.BreaksThrough && (datum.IsFarEdge(pos) || !Foresees && datum.IsFarEdge(pos + datum.Forward));

    bool IsSoldier => datum.role != UNIT_ROLE.LEADER;
}
