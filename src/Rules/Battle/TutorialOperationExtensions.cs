namespace QaGameLib.BattleCore;

/// <summary>Converts the rows of a tutorial script into operations.</summary>
public static class TutorialOperationExtensions
{
    extension(TutorialOperation row)
    {
        /// <summary>The row's cell, if it has one.</summary>
        public Position? Cell => row.posx.Length > 0 && row.posy.Length > 0 ? new Position(row.posx[0], row.posy[0]) : null;

        /// <summary>The operation that the row asks for; null for rows that only show something.</summary>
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

    /// <summary>The cell from which a mounted archer shoots at another.</summary>
    static Position? StandFor(QaGameManager battle, int uid, Position cell)
    {
        foreach (var reach in battle.data.FindCard(uid)?.EnableRange() ?? [])
            if (reach.type == RANGE_TYPE.MOVE_INDIRECT_ATTACK && reach.Pos == cell)
                return reach.MovePos;
        return null;
    }
}
