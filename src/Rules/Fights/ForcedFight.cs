namespace QaGameLib.BattleCore;

/// <summary>An effect makes two units fight where they stand.</summary>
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
