namespace QaGameLib.BattleCore;

/// <summary>Converts the rows of a tutorial script into operations.</summary>
public static class TutorialOperationExtensions
{
    extension(TutorialOperation row)
    {
        /// <summary>The row's cell, if it has one.</summary>
        public Position? Cell => row.posx.Length > 0 && row.posy.Length > 0 ? new Position(row.posx[0], row.posy[0]) : null;

        /// <summary>
        /// The operation that the row alone describes. Null for rows that only show something, for formations, and for cards that need a target.
        /// </summary>
        public OpBase? ToOperation(QaGameManager battle)
        {
            if (row.type == TutorialRowType.END_BUTTON)
                return new OpTurnEnd(battle.data.players[(Actor)row.actor].uid);
            if (row.Cell is not { } cell)
                return null;
            return row.type switch
            {
                TutorialRowType.HAND => new OpUseCard(row.uid, cell, null),
                TutorialRowType.FIELD or TutorialRowType.FIELD_MOVE or TutorialRowType.FIELD_ATTACK => new OpMove(row.uid, cell.x, cell.y),
                TutorialRowType.FIELD_DIRECTATTACK or TutorialRowType.FIELD_INDIRECTATTACK when battle.data.FindCard(cell) is { } target =>
                    new OpIndirectAttack(row.uid, target.uid, row.type == TutorialRowType.FIELD_DIRECTATTACK ? null : FindFiringCell(battle, row.uid, cell)),
                _ => null,
            };
        }
    }

    /// <summary>The cell from which a mounted archer shoots at another.</summary>
    static Position? FindFiringCell(QaGameManager battle, int uid, Position cell)
    {
        foreach (var entry in battle.data.FindCard(uid)?.EnableRange() ?? [])
            if (entry.type == RANGE_TYPE.MOVE_INDIRECT_ATTACK && entry.Pos == cell)
                return entry.MovePos;
        return null;
    }
}
