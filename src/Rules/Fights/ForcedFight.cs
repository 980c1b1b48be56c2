namespace QaGameLib.BattleCore;

/// <summary>A fight caused by an effect. Both units stay where they are.</summary>
sealed class ForcedFight(QaUnitParam attacker, QaUnitParam defender) : CloseFight(attacker, defender, ExchangeKind.Forced)
{
    public void Fight()
    {
        if (!Engage())
            return;
        StrikeOut();
        TakeCover();
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        Close();
    }
}
