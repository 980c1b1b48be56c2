namespace QaGameLib.BattleCore;

/// <summary>A row of a lesson's script as the rules know it.</summary>
public static class TutorialOperationExtensions
{
    extension(TutorialOperation row)
    {
        /// <summary>The cell that it is about, if any.</summary>
        public Position? Cell => row.posx.Length > 0 && row.posy.Length > 0 ? new Position(row.posx[0], row.posy[0]) : null;

        /// <summary>What it does in the battle; none for rows that only tell something.</summary>
        public OpBase? ToOperation(QaGameManager battle)
        {
            if (row.type == RowType.END_BUTTON)
                return new OpTurnEnd(battle.data.players[(Actor)row.actor].uid);
            if (row.Cell is not { } cell)
                return null;
            return row.type switch
            {
                RowType.HAND => new OpUseCard(row.uid, cell, null),
                RowType.FIELD or RowType.FIELD_MOVE or RowType.FIELD_ATTACK => new OpMove(row.uid, cell.x, cell.y),
                RowType.FIELD_DIRECTATTACK or RowType.FIELD_INDIRECTATTACK when battle.data.FindCard(cell) is { } target =>
                    new OpIndirectAttack(row.uid, target.uid, row.type == RowType.FIELD_DIRECTATTACK ? null : StandFor(battle, row.uid, cell)),
                _ => null,
            };
        }
    }

    /// <summary>Where a mounted archer goes to shoot at a cell.</summary>
    static Position? StandFor(QaGameManager battle, int uid, Position cell)
    {
        foreach (var reach in battle.data.FindCard(uid)?.EnableRange() ?? [])
            if (reach.type == RANGE_TYPE.MOVE_INDIRECT_ATTACK && reach.Pos == cell)
                return reach.MovePos;
        return null;
    }
}
