namespace QaGameAI;

// Moves that are ruled out, whatever their cells weigh.
public sealed partial class tryMoveOper
{
    bool IsBlunder => GetsStuck || DiesAtFarEdge || IsSacrifice || IsPoorChoice || IsReckless || WouldDeckOut;

    bool IsWasted => opponent != null && (IsShot ? datum.IsWastedShot(opponent) : datum.IsWastedMelee(opponent, HasNothingToLose));

    // The far edge doesn't count: nobody stays there.
    bool GetsStuck => act.type switch
    {
        RANGE_TYPE.MOVE => !datum.IsFarEdge(pos) && GroundPreventsActionAt(pos),
        RANGE_TYPE.MOVE_INDIRECT_ATTACK => GroundPreventsActionAt(act.MovePos),
        _ => false,
    };

    // A rider that runs wild dies on the far edge, where others break through.
    bool DiesAtFarEdge => act.type == RANGE_TYPE.MOVE && datum.Bousou() && datum.CanBreakThrough && datum.IsFarEdge(pos);

    // A side that doesn't care to fight soldiers, such as a beginner's, ignores what they could do to its units.
    bool IsSacrifice => act.type == RANGE_TYPE.MOVE && IsSoldier && IsDesirable(cellattr.E_OTHER)
        && !IsBreakthrough && datum.CanLoseFightAt(pos);

    bool WouldDeckOut => datum.CanBreakThrough && datum.IsFarEdge(pos) && datum.WouldDeckOut(TriggerType.RETURN) && EntersCell;

    // A unit that fells an enemy moves into its cell.
    bool EntersCell => !IsShot && (opponent == null || datum.GetPredictionData(opponent).IsEnemyUnitDead);

    bool IsPoorChoice => HasForesight && IsSoldier
        && (opponent != null && datum.IsPoorAttack(opponent, act, HasNothingToLose) || act.type == RANGE_TYPE.MOVE && IsPoorMove);

    bool IsPoorMove => datum.WouldBounceBackToStart(pos) || !IsBreakthrough && (stay.CanKillSafely || IsRiskier || IsPointlessMove);

    // A move into danger, or into greater danger, whatever the unit could do from there next turn.
    bool IsRiskier => WouldBeAtRisk && (!stay.WouldBeAtRisk || datum.GetDangerAt(pos) > datum.GetDangerAt(datum.pos));

    // A unit that cannot act next turn stays with its own side, and one that cannot hurt anybody does not go ahead.
    bool IsPointlessMove => !IsEscape && (datum.CannotActNextTurn() || IsCellAhead && datum.ATK() <= 0 && !datum.CanBreakThrough);

    // A unit that could fall where it stands does what harm it can, rather than fall for nothing. Riders would sooner break through.
    bool HasNothingToLose => stay.WouldBeAtRisk && IsSoldier && datum.ATK() > 0 && !CanBreakThroughNow;

    bool CanBreakThroughNow => datum.CanBreakThrough && !datum.Bousou() && datum.pos + datum.ForwardStep is var nextCell
        && datum.IsFarEdge(nextCell) && datum.manager.data.FindCard(nextCell) == null;

    // A leader that does not care to fight soldiers neither walks into greater danger, nor takes damage without felling anybody, nor dies in an attack.
    bool IsReckless => !IsSoldier && !IsDesirable(cellattr.E_OTHER) && act.type switch
    {
        RANGE_TYPE.MOVE => datum.GetDangerAt(pos) > datum.GetDangerAt(datum.pos),
        RANGE_TYPE.ATTACK => datum.GetPredictionData(opponent!) is { IsEnemyUnitDead: false, PlayerDamage: > 0 } or { IsPlayerUnitDead: true },
        _ => false,
    };

    // Whatever else cells are worth, foresight lets units go where there is less danger: soldiers that could fall where they stand, leaders always.
    bool IsEscape => act.type is RANGE_TYPE.MOVE or RANGE_TYPE.MOVE_INDIRECT_ATTACK && (stay.WouldBeAtRisk || HasForesight && !IsSoldier)
        && datum.GetDangerAt(AssumedEndPosition) < datum.GetDangerAt(datum.pos);

    // On the far edge a rider breaks through. One cell before it counts as well, unless foresight weighs what could happen to the rider there.
    bool IsBreakthrough => datum.CanBreakThrough && (datum.IsFarEdge(pos) || !HasForesight && datum.IsFarEdge(pos + datum.ForwardStep));

    bool IsSoldier => datum.role != UNIT_ROLE.LEADER;
}
