namespace QaGameLib.BattleCore;

public sealed partial class QaPlayer
{
    const int LastRuleRow = 10;

    public void TurnStart()
    {
        turn++;
        GameRule_turn[] rows = actor == Actor.PLAYER ? data.rule.first : data.rule.second;
        var row = rows[Math.Min(LastRuleRow, turn)];
        formationCnt = sealFormation ? 0 : row.formation;
        sealFormation = false;
        ResetTurnCounts();
        manager.AddTL(new(TL_Type.TURN_START) { user = actor, what = turn, sid = data.maxTurn - turn });
        ForEachOnBoard(board, unit => unit.TurnStart());
        manager.AddTL(new(TL_Type.ACT_RECOVER) { user = actor, values = [.. board.Select(unit => new QaValue(unit))] });
        frontLine = Frontline();
        manager.AddTL(new(TL_Type.FRONTLINE) { user = actor, what = frontLine });
        RefillPoints(row.pp);
        data.board.TurnStart();
        data.TriggerAbilities(board, TriggerType.MY_TURN_START, null);
        data.TriggerAbilities(opponent.board, TriggerType.ENEMY_TURN_START, null);
        for (var i = 0; i < row.draw; i++)
            CardDraw();
        manager.AddTL(new(TL_Type.TIMER_START) { user = actor });
    }

    /// <summary>Ends the side's own turn.</summary>
    public void TurnEnd()
    {
        ForEachOnBoard(board, unit => unit.TurnEnd());
        formationCnt = 0;
        ResetTurnCounts();
    }

    /// <summary>Handles the end of the opponent's turn, for the units that the side had just before that end.</summary>
    public void EnemyTurnEnd(QaUnitParam[] units) => ForEachOnBoard(units, unit => unit.EnemyTurnEnd());

    public int Frontline()
    {
        // If all units are in ambush, only the leader's row counts.
        var rows = board.Where(unit => !unit.Hukuhei()).Select(unit => unit.pos.y).DefaultIfEmpty(leader.pos.y);
        return actor == Actor.PLAYER ? rows.Min() : rows.Max();
    }

    static void ForEachOnBoard(QaUnitParam[] units, Action<QaUnitParam> step)
    {
        foreach (var unit in units)
            if (unit.status == UNIT_STATUS.FIELD)
                step(unit);
    }

    void ResetTurnCounts() => useFormation = renkan = useCard = returns = dead = 0;
}
