namespace QaGameAI;

// Moves that are ruled out, whatever their cells weigh.
public sealed partial class tryMoveOper
{
    bool IsFoolish => EndsInMarsh || EndsInDeath || IsGift || IsPoor || IsReckless || LosesByDrawing;

    bool IsWasted => opponent != null && (IsShot ? datum.IsWastedShot(opponent) : datum.IsWastedBlow(opponent, IsDoomed));

    // The far edge doesn't count: nobody stays there.
    bool EndsInMarsh => act.type switch
    {
        RANGE_TYPE.MOVE => !datum.IsFarEdge(pos) && IsHeldAt(pos),
        RANGE_TYPE.MOVE_INDIRECT_ATTACK => IsHeldAt(act.MovePos),
        _ => false,
    };

    // A rider that runs wild dies on the far edge, where others break through.
    bool EndsInDeath => act.type == RANGE_TYPE.MOVE && datum.Bousou() && datum.BreaksThrough && datum.IsFarEdge(pos);

    // A side that doesn't care to fight soldiers, such as a beginner's, ignores what they could do to its units.
    bool IsGift => act.type == RANGE_TYPE.MOVE && IsSoldier && Likes(cellattr.E_OTHER)
        && !IsBreakthrough && datum.IsLostAt(pos);

    bool LosesByDrawing => datum.BreaksThrough && datum.IsFarEdge(pos) && datum.DrawsTooMany(TriggerType.RETURN) && TakesCell;

    // A unit that fells an enemy moves into its cell.
    bool TakesCell => !IsShot && (opponent == null || datum.GetPredictionData(opponent).IsEnemyUnitDead);

    bool IsPoor => Foresees && IsSoldier
        && (opponent != null && datum.IsPoorAttack(opponent, act, IsDoomed) || act.type == RANGE_TYPE.MOVE && IsPoorStep);

    bool IsPoorStep => datum.IsSentBackFrom(pos) || !IsBreakthrough && (stay.CouldFellSomebody || IsRiskier || IsOutOfPlace);

    // A move into danger, or into greater danger, whatever the unit could do from there next turn.
    bool IsRiskier => IsAtRisk && (!stay.IsAtRisk || datum.DangerAt(pos) > datum.DangerAt(datum.pos));

    // A unit that cannot act next turn stays with its own side, and one that cannot hurt anybody does not go ahead.
    bool IsOutOfPlace => !IsEscape && (datum.IsHeldNextTurn() || IsAhead && datum.ATK() <= 0 && !datum.BreaksThrough);

    // A unit that could fall where it stands does what harm it can, rather than fall for nothing. Riders would sooner break through.
    bool IsDoomed => stay.IsAtRisk && IsSoldier && datum.ATK() > 0 && !CanBreakThrough;

    bool CanBreakThrough => datum.BreaksThrough && !datum.Bousou() && datum.pos + datum.Forward is var ahead
        && datum.IsFarEdge(ahead) && datum.manager.data.FindCard(ahead) == null;

    // A leader that does not care to fight soldiers neither walks into greater danger, nor takes damage without felling anybody, nor dies in an attack.
    bool IsReckless => !IsSoldier && !Likes(cellattr.E_OTHER) && act.type switch
    {
        RANGE_TYPE.MOVE => datum.DangerAt(pos) > datum.DangerAt(datum.pos),
        RANGE_TYPE.ATTACK => datum.GetPredictionData(opponent!) is { IsEnemyUnitDead: false, PlayerDamage: > 0 } or { IsPlayerUnitDead: true },
        _ => false,
    };

    // Whatever else cells are worth, foresight lets units go where there is less danger: soldiers that could fall where they stand, leaders always.
    bool IsEscape => act.type is RANGE_TYPE.MOVE or RANGE_TYPE.MOVE_INDIRECT_ATTACK && (stay.IsAtRisk || Foresees && !IsSoldier)
        && datum.DangerAt(End) < datum.DangerAt(datum.pos);

    // On the far edge a rider breaks through. One cell before it counts as well, unless foresight weighs what could happen to the rider there.
    bool IsBreakthrough => datum.BreaksThrough && (datum.IsFarEdge(pos) || !Foresees && datum.IsFarEdge(pos + datum.Forward));

    bool IsSoldier => datum.role != UNIT_ROLE.LEADER;
}
