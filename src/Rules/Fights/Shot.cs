namespace QaGameLib.BattleCore;

/// <summary>A ranged attack. Only units that can shoot back can answer it.</summary>
sealed class Shot(QaUnitParam attacker, QaUnitParam defender) : Fight(attacker, defender, FightKind.Shot)
{
    int strength, counterStrength;

    protected override bool CanDefenderStrike => counterStrength > NoStrikeDamage;

    protected override bool CanAttackerStrikeBack => base.CanAttackerStrikeBack && !defender.Hukuhei();

    protected override int AttackerStrength() => ApplyProtection(defender, strength);

    protected override int DefenderStrength() => ApplyProtection(attacker, counterStrength);

    public void Fight()
    {
        if (!Engage())
        {
            if (attacker.IsAliveOnBoard)
                Add(TL_Type.MOVE, new QaValue(attacker.Copy()) { move = attacker.pos });
            return;
        }
        QaValue[] before = [new(attacker.Copy()), new(defender.Copy())];
        var attackerPriority = GetPriority(attacker, defender);
        var defenderPriority = GetPriority(defender, attacker);
        attacker.StateDelete(StateId.Hukuhei, true);
        Add(TL_Type.DAMAGE, before);
        counterStrength = !defender.CannotStrike && defender.IndirectAtkRange().Contains(attacker.pos) ? defender.IndirectATK() : NoStrikeDamage;
        strength = attacker.IndirectATK();
        Strike(attackerPriority, defenderPriority);
        EndStrikes();
        attacker.UseOrBreakFence();
        defender.UseOrBreakFence();
        defender.DeadTimeline(true);
        if (damageTaken >= 0)
            attacker.DeadTimeline(true);
        Add(TL_Type.AFTER_BATTLE, new(attacker.Copy()), new(defender.Copy()));
    }

    protected override void StrikeTogether()
    {
        var defenderOrGuard = defender.GetDamageUnit();
        var attackerOrGuard = attacker.GetDamageUnit();
        if (CanDefenderStrike)
            damageTaken = attacker.Damage(DefenderStrength());
        damageDealt = defender.Damage(AttackerStrength());
        CompleteBothStrikes(defenderOrGuard, attackerOrGuard);
    }

    // Every shot uses up the protection, even one without damage.
    static int ApplyProtection(QaUnitParam target, int strength) =>
        target.StateExcute(StateId.Enbou) && strength >= 0 ? 0 : strength;
}
