namespace QaGameAI;

// What is not done, however much its cell may weigh.
public sealed partial class tryMoveOper
{
    bool IsFoolish => EndsInMarsh || IsGift || IsPoor || IsReckless || LosesByDrawing;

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
        && !IsBreakthrough && !Presses && datum.IsLostAt(pos);

    bool LosesByDrawing => act.type == RANGE_TYPE.MOVE && datum.BreaksThrough && datum.IsFarEdge(pos) && datum.DrawsTooMany(TriggerType.RETURN);

    bool IsPoor => Foresees && datum.role != UNIT_ROLE.LEADER && act.type switch
    {
        RANGE_TYPE.MOVE => datum.IsSentBackFrom(pos) || !IsBreakthrough && (stay.CouldFellSomebody || IsStray),
        _ => datum.IsPoorAttack(target!, act),
    };

    // Into danger, and to no purpose.
    bool IsStray => IsAtRisk && !stay.IsAtRisk && !HasPrey;

    // A leader who does not care to fight soldiers neither walks into greater danger, nor pays for a blow that fells nobody, or with his life.
    bool IsReckless => datum.role == UNIT_ROLE.LEADER && !Likes(cellattr.E_OTHER) && act.type switch
    {
        RANGE_TYPE.MOVE => datum.DangerAt(pos) > datum.DangerAt(datum.pos),
        RANGE_TYPE.ATTACK => datum.GetPredictionData(target!) is { IsEnemyUnitDead: false, PlayerDamage: > 0 } or { IsPlayerUnitDead: true },
        _ => false,
    };

    // Whatever else the cells are worth, a leader who could fall where he stands goes where he cannot.
    bool IsEscape => datum.role == UNIT_ROLE.LEADER && act.type == RANGE_TYPE.MOVE && stay.IsAtRisk && !IsAtRisk;

    // With more soldiers than the enemy, one may be lost: whoever waits then lets him recover.
    bool Presses => Foresees && datum.ATK() > 0 && SoldiersOf(datum.owner) >= SoldiersOf(datum.owner.Reverse()) + 2;

    bool IsBreakthrough => datum.BreaksThrough && (datum.IsFarEdge(pos) || datum.IsFarEdge(pos.Ahead(new(0, -1), datum.owner)));

    int SoldiersOf(Actor side) => datum.manager.data.players[side].board.Length;
}
