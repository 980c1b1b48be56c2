namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    const int FirstStrikeValue = 100, ShieldValue = 1000;

    /// <summary>Forecasts this unit's attack on an enemy, without changing the battle.</summary>
    public QaPredictionData GetPredictionData(QaUnitParam enemy) => GetPredictionData(enemy, GetAction(enemy.pos));

    /// <summary>Forecasts one particular way to attack the enemy.</summary>
    public QaPredictionData GetPredictionData(QaUnitParam enemy, QaUnitRange action)
    {
        var isShot = action.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK;
        var from = action.type == RANGE_TYPE.MOVE_INDIRECT_ATTACK ? action.MovePos : pos;
        var (own, other) = (SimulateAttackStart(this, enemy, isShot), SimulateAttackStart(enemy, enemy, isShot));
        var isEnemyAlive = other.HealthLeft > 0;
        var canCounter = isEnemyAlive && !other.Unit.CannotStrike && (!isShot || other.Unit.IndirectAtkRange().Contains(from));
        var forecast = new QaPredictionData
        {
            EnemyUnit = enemy.GetDamageUnitSeenBy(owner),
            PlayerUnit = GetDamageUnit(),
            IsIndirectAttack = isShot,
            CanEnemyCounter = canCounter,
            EnemyDamage = !isEnemyAlive ? -1 : isShot ? own.Unit.IndirectATK() : own.Unit.StrikeStrength(),
            PlayerDamage = !canCounter ? -1 : isShot ? other.Unit.IndirectATK() : other.Unit.ATK(),
            PlayerPriority = !canCounter ? 0 : own.Unit.Sense(other.Unit) ? 1 : own.Unit.Hukuhei() ? 2 : 0,
            EnemyPriority = canCounter && other.Unit.Sense(own.Unit) ? 1 : 0,
        };
        // The damage may go to a guard instead.
        ForecastLosses(forecast,
            forecast.PlayerUnit == this ? own : SimulateAttackStart(forecast.PlayerUnit, enemy, isShot),
            forecast.EnemyUnit == enemy ? other : SimulateAttackStart(forecast.EnemyUnit, enemy, isShot),
            enemy, enemyAfterAttack: isEnemyAlive && !isShot ? other.Unit : null);
        return forecast;
    }

    /// <summary>A rough estimate, for the computer, of whether this unit would beat the target in a melee.</summary>
    public bool IsDefeat(QaUnitParam target) => Beats(target, ATK());

    public bool IsDefeatIndirect(QaUnitParam target) => Beats(target, IndirectATK());

    /// <summary>Whether the abilities for this event would draw more cards than are left, and so lose the battle.</summary>
    /// <param name="reserve">How many cards should be left.</param>
    public bool WouldDeckOut(TriggerType trigger, int reserve = 0)
    {
        var deck = data.players[owner].deck.Length;
        var left = deck;
        // A breakthrough damages the leader or its guard before the reward cards are drawn.
        var leader = data.players[owner.Reverse()].leader;
        if (trigger == TriggerType.RETURN && (leader.GetDamageUnit() != leader || leader.HP() > soldier.bounce_damage))
            left -= soldier.bounce_draw;
        foreach (var ability in abilities)
            if (ability.IsTrigger(trigger) && !ability.IsSeal())
                foreach (var block in (ability.Renkan() ? ability.renkan! : ability).effects)
                    left += block.effects.Sum(effect => effect.DeckSizeChange);
        return left < Math.Min(deck, reserve);
    }

    /// <summary>Whether the card, if played on that cell, could take an action there that meets the condition.</summary>
    internal bool HasActionWhenPlayed(Position cell, Func<QaUnitRange, bool> condition)
    {
        // The card itself is moved there temporarily, because the abilities of a copy would still refer to the original.
        var saved = (pos, zone, actCnt);
        (pos, zone, actCnt) = (cell, UNIT_STATUS.FIELD, 1);
        try
        {
            return EnableRange().ToArray().Any(condition);
        }
        finally
        {
            (pos, zone, actCnt) = saved;
        }
    }

    internal bool HasAbility(TriggerType trigger) => Array.Exists(abilities, ability => ability.IsTrigger(trigger));

    bool Beats(QaUnitParam target, int strength)
    {
        // First strike and ambush outweigh any attack value, so a unit without them never beats one that strikes first.
        var force = strength + (Sense(target) ? FirstStrikeValue : 0) + (Hukuhei() ? FirstStrikeValue : 0);
        var resistance = target.HP() + (target.Otate() ? ShieldValue : 0) + (target.Sense(this) ? FirstStrikeValue : 0);
        return force >= resistance;
    }

    void ForecastLosses(QaPredictionData forecast, ForecastUnit own, ForecastUnit other, QaUnitParam enemy, QaUnitParam? enemyAfterAttack)
    {
        var damageTaken = own.Unit.GetDamageAfterProtection(forecast.PlayerDamage, forecast.IsIndirectAttack);
        var damageDealt = other.Unit.GetDamageAfterProtection(forecast.EnemyDamage, forecast.IsIndirectAttack);
        var lead = forecast.PlayerPriority - forecast.EnemyPriority;
        // A unit that is killed by the first strike can't strike back, unless its guard dies instead.
        if (lead > 0 && damageDealt >= other.HealthLeft && forecast.EnemyUnit == enemy)
            damageTaken = -1;
        if (lead < 0 && damageTaken >= own.HealthLeft && forecast.PlayerUnit == this)
            damageDealt = -1;
        // Spikes don't hurt a unit that is already dead.
        if (enemyAfterAttack != null && GetSpikeDamage(enemy, enemyAfterAttack, damageTaken) is > 0 and var spikeDamage && !own.GetOutcome(damageTaken).Dies)
            damageTaken = Math.Max(0, damageTaken) + spikeDamage;
        (forecast.PlayerDamage, forecast.IsPlayerUnitDead) = own.GetOutcome(damageTaken);
        (forecast.EnemyDamage, forecast.IsEnemyUnitDead) = other.GetOutcome(damageDealt);
    }

    /// <summary>The unit as it is certain to be after the abilities that this unit's attack triggers.</summary>
    internal ForecastUnit SimulateAttackStart(QaUnitParam unit, QaUnitParam enemy, bool isShot)
    {
        // A unit that attacks in a melee leaves the protection of its fence.
        var leavesFence = unit == this && !isShot;
        if (!HasAbility(TriggerType.ATTACK))
            return new(unit, leavesFence);
        var forecast = CreateForecast(unit, leavesFence);
        SimulateAbilities(TriggerType.ATTACK, this, enemy, unit, forecast);
        return forecast;
    }

    /// <summary>The damage that this unit is certain to take from the enemy's abilities for striking the enemy.</summary>
    /// <param name="enemyAfterAttack">The enemy after the attack, which may have disabled its abilities.</param>
    int GetSpikeDamage(QaUnitParam enemy, QaUnitParam enemyAfterAttack, int damage)
    {
        if (!enemy.HasAbility(TriggerType.DEFENCE))
            return 0;
        var forecast = CreateForecast(this, leavesFence: true);
        if (damage >= 0)
            forecast.Hit(damage);
        var before = forecast.DamageTaken;
        enemy.SimulateAbilities(TriggerType.DEFENCE, enemyAfterAttack, this, this, forecast);
        return forecast.DamageTaken - before;
    }

    static ForecastUnit CreateForecast(QaUnitParam unit, bool leavesFence)
    {
        var copy = unit.Clone();
        copy.zone = UNIT_STATUS.NONE; // otherwise, changing sides on the board would destroy the fence under the unit
        return new(copy, leavesFence);
    }

    void SimulateAbilities(TriggerType trigger, QaUnitParam self, QaUnitParam opponent, QaUnitParam unit, ForecastUnit forecast)
    {
        var last = attackTargetUid;
        attackTargetUid = opponent.uid;
        try
        {
            foreach (var ability in abilities)
                ability.Simulate(trigger, self, unit, forecast);
        }
        finally
        {
            attackTargetUid = last;
        }
    }

    /// <summary>The damage after the unit's shield and armour. A fence doesn't reduce it, but counts as health.</summary>
    internal int GetDamageAfterProtection(int damage, bool isShot) =>
        damage < 0 ? damage : Otate() || isShot && Enbou() ? 0 : GetDamageAfterArmour(damage, NormalDamage);

    /// <summary>The unit's action on that cell. If it can't walk to an enemy, it may still shoot at it.</summary>
    QaUnitRange GetAction(Position cell)
    {
        var actions = EnableRange();
        var index = Array.FindIndex(actions, entry => entry.Pos == cell && entry is { status: RANGE_STATUS.ENABLE, view: not RANGE_VIEW.LOCK });
        return index >= 0 ? actions[index] : Array.Find(actions, entry => entry.Pos == cell);
    }
}
