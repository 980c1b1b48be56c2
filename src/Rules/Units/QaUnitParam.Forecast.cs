namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    const int FirstStrikeWorth = 100, ShieldWorth = 1000;

    /// <summary>Foretells this unit's attack on an enemy, without touching the battle.</summary>
    public QaPredictionData GetPredictionData(QaUnitParam enemy)
    {
        var reach = Reach(enemy.pos);
        var isShot = reach.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK;
        var from = reach.type == RANGE_TYPE.MOVE_INDIRECT_ATTACK ? reach.MovePos : pos;
        var canCounter = !enemy.CannotStrike && (!isShot || enemy.IndirectAtkRange().Contains(from));
        var (gain, enemyGain) = GainsOfAttacking(enemy);
        var forecast = new QaPredictionData
        {
            EnemyUnit = enemy.GetDamageUnit(),
            PlayerUnit = GetDamageUnit(),
            IsIndirectAttack = isShot,
            CanEnemyCounter = canCounter,
            EnemyDamage = isShot ? ShotWith(gain) : CannotStrike ? -1 : AttackWith(gain),
            PlayerDamage = !canCounter ? -1 : isShot ? enemy.ShotWith(enemyGain) : enemy.AttackWith(enemyGain),
            PlayerPriority = !canCounter ? 0 : Sense(enemy) ? 1 : Hukuhei() ? 2 : 0,
            EnemyPriority = canCounter && enemy.Sense(this) ? 1 : 0,
        };
        forecast.EnemyDamage = forecast.EnemyUnit.Reduce(forecast.EnemyDamage, isShot);
        forecast.PlayerDamage = forecast.PlayerUnit.Reduce(forecast.PlayerDamage, isShot);
        ForetellFalls(forecast, enemy);
        return forecast;
    }

    /// <summary>Whether this unit would beat the target in a melee, as far as the computer cares.</summary>
    public bool IsDefeat(QaUnitParam target) => Beats(target, ATK());

    public bool IsDefeatIndirect(QaUnitParam target) => Beats(target, IndirectATK());

    /// <summary>Whether a shot at the enemy would be wasted: it hurts nobody, breaks no shield, and sets off no ability of this unit.</summary>
    public bool IsWastedShot(QaUnitParam enemy)
    {
        var strength = IndirectATK();
        var struck = enemy.GetDamageUnit();
        var breaksShield = strength >= 0 && (enemy.Otate() || struck.Otate());
        var hurts = !enemy.Enbou() && struck.Protect(strength, Ordinary) > 0;
        return !breaksShield && !hurts && !HasAbility(TriggerType.ATTACK);
    }

    /// <summary>
    /// Whether a blow at the enemy would be wasted: it does no harm, or it costs this unit and leaves the other one standing.
    /// A leader is worth the unit that hurts him.
    /// </summary>
    public bool IsWastedBlow(QaUnitParam enemy)
    {
        var forecast = GetPredictionData(enemy);
        var breaksShield = ATK() > 0 && forecast.EnemyDamage >= 0 && forecast.EnemyUnit.Otate();
        if (forecast.EnemyDamage <= 0 && !breaksShield && !HasAbility(TriggerType.ATTACK))
            return true;
        return forecast.IsPlayerUnitDead && !forecast.IsEnemyUnitDead && enemy.role != UNIT_ROLE.LEADER;
    }

    bool HasAbility(TriggerType trigger) => Array.Exists(abilities, ability => ability.IsTrigger(trigger));

    bool Beats(QaUnitParam target, int strength)
    {
        // First strike is worth more than any attack, so whoever has it is not beaten by one who has not.
        var force = strength + (Sense(target) ? FirstStrikeWorth : 0) + (Hukuhei() ? FirstStrikeWorth : 0);
        var resistance = target.HP() + (target.Otate() ? ShieldWorth : 0) + (target.Sense(this) ? FirstStrikeWorth : 0);
        return force >= resistance;
    }

    void ForetellFalls(QaPredictionData forecast, QaUnitParam enemy)
    {
        // A unit that attacks hand to hand leaves its fence behind.
        var ownHealth = forecast.PlayerUnit == this && !forecast.IsIndirectAttack ? HPLocal() : forecast.PlayerUnit.HP();
        var lead = forecast.PlayerPriority - forecast.EnemyPriority;
        var enemyFalls = forecast.EnemyDamage >= forecast.EnemyUnit.HP();
        var unitFalls = forecast.PlayerDamage >= ownHealth;
        // Whoever falls by the first strike does not answer it; a guard falls in another's place.
        if (lead > 0 && enemyFalls && forecast.EnemyUnit == enemy)
            (forecast.PlayerDamage, unitFalls) = (-1, false);
        if (lead < 0 && unitFalls && forecast.PlayerUnit == this)
            (forecast.EnemyDamage, enemyFalls) = (-1, false);
        (forecast.IsEnemyUnitDead, forecast.IsPlayerUnitDead) = (enemyFalls, unitFalls);
    }

    /// <summary>What the abilities that begin with the attack will surely add to the attack of both, or take from it.</summary>
    (int Own, int Enemy) GainsOfAttacking(QaUnitParam enemy)
    {
        var last = attackTargetUid;
        attackTargetUid = enemy.uid;
        try
        {
            return (abilities.Sum(ability => ability.SureGain(this)), abilities.Sum(ability => ability.SureGain(enemy)));
        }
        finally
        {
            attackTargetUid = last;
        }
    }

    int Reduce(int damage, bool isShot) =>
        damage < 0 ? damage : Otate() || isShot && Enbou() ? 0 : Protect(damage, Ordinary);

    /// <summary>What the unit would do there. Who cannot get to an enemy may still shoot at him.</summary>
    QaUnitRange Reach(Position cell)
    {
        var reach = EnableRange();
        var possible = Array.FindIndex(reach, entry => entry.Pos == cell && entry is { status: RANGE_STATUS.ENABLE, view: not RANGE_VIEW.LOCK });
        return possible >= 0 ? reach[possible] : Array.Find(reach, entry => entry.Pos == cell);
    }
}
