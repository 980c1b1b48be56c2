namespace QaGameLib.BattleCore;

/// <summary>A ranged attack. Only units that can shoot back can answer it.</summary>
sealed class Shot(QaUnitParam attacker, QaUnitParam defender) : Exchange(attacker, defender, ExchangeKind.Shot)
{
    int strength, answer;

    protected override bool DefenderStrikes => answer > NoStrike;

    protected override bool CanAnswer => base.CanAnswer && !defender.Hukuhei();

    protected override int AttackerStrength() => Against(defender, strength);

    protected override int DefenderStrength() => Against(attacker, answer);

    public void Fight()
    {
        if (!Engage())
        {
            if (attacker.IsAlive)
                Add(TL_Type.MOVE, new QaValue(attacker.Copy()) { move = attacker.pos });
            return;
        }
        QaValue[] before = [new(attacker.Copy()), new(defender.Copy())];
        var attackerPriority = Priority(attacker, defender);
        var defenderPriority = Priority(defender, attacker);
        attacker.StateDelete(StateId.Hukuhei, true);
        Add(TL_Type.DAMAGE, before);
        answer = !defender.CannotStrike && defender.IndirectAtkRange().Contains(attacker.pos) ? defender.IndirectATK() : NoStrike;
        strength = attacker.IndirectATK();
        Strike(attackerPriority, defenderPriority);
        EndStrikes();
        attacker.StandOnGround();
        defender.StandOnGround();
        defender.DeadTimeline(true);
        if (taken >= 0)
            attacker.DeadTimeline(true);
        Add(TL_Type.AFTER_BATTLE, new(attacker.Copy()), new(defender.Copy()));
    }

    protected override void StrikeTogether()
    {
        var hurtDefender = defender.GetDamageUnit();
        var hurtAttacker = attacker.GetDamageUnit();
        if (DefenderStrikes)
            taken = attacker.Damage(DefenderStrength());
        dealt = defender.Damage(AttackerStrength());
        ReportTogether(hurtDefender, hurtAttacker);
    }

    // Every shot uses up the protection, even one without damage.
    static int Against(QaUnitParam struck, int strength) =>
        struck.StateExcute(StateId.Enbou) && strength >= 0 ? 0 : strength;
}
