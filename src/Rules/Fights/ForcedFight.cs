namespace QaGameLib.BattleCore;

/// <summary>A fight caused by an effect. Both units stay where they are.</summary>
sealed class ForcedFight(QaUnitParam attacker, QaUnitParam defender) : CloseFight(attacker, defender, FightKind.Forced)
{
    public void Fight()
    {
        if (!Engage())
            return;
        ResolveStrikes();
        TakeCoverAgain();
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        Close();
    }
}
