namespace QaGameLib.BattleCore;

/// <summary>An effect makes two units fight where they stand.</summary>
sealed class ForcedFight(QaUnitParam attacker, QaUnitParam defender) : CloseFight(attacker, defender, ExchangeKind.Forced)
{
    public void Fight()
    {
        if (!Engage())
            return;
        StrikeOut();
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        Add(TL_Type.AFTER_BATTLE, new(attacker.Copy()), new(defender.Copy()));
    }
}
