namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    const int FirstStrikeWorth = 100, ShieldWorth = 1000;

    /// <summary>Forecasts this unit's attack on an enemy, without changing the battle.</summary>
    public QaPredictionData GetPredictionData(QaUnitParam enemy) => GetPredictionData(enemy, Reach(enemy.pos));

    /// <summary>Forecasts one particular way to attack the enemy.</summary>
    public QaPredictionData GetPredictionData(QaUnitParam enemy, QaUnitRange reach)
    {
        var isShot = reach.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK;
        var from = reach.type == RANGE_TYPE.MOVE_INDIRECT_ATTACK ? reach.MovePos : pos;
        var (own, other) = (BeforeBlows(this, enemy, isShot), BeforeBlows(enemy, enemy, isShot));
        var stands = other.HealthLeft > 0;
        var canCounter = stands && !other.Unit.CannotStrike && (!isShot || other.Unit.IndirectAtkRange().Contains(from));
        var forecast = new QaPredictionData
        {
            EnemyUnit = enemy.DamageUnitSeenBy(owner),
            PlayerUnit = GetDamageUnit(),
            IsIndirectAttack = isShot,
            CanEnemyCounter = canCounter,
            EnemyDamage = !stands ? -1 : isShot ? own.Unit.IndirectATK() : own.Unit.StrikeStrength(),
            PlayerDamage = !canCounter ? -1 : isShot ? other.Unit.IndirectATK() : other.Unit.ATK(),
            PlayerPriority = !canCounter ? 0 : own.Unit.Sense(other.Unit) ? 1 : own.Unit.Hukuhei() ? 2 : 0,
            EnemyPriority = canCounter && other.Unit.Sense(own.Unit) ? 1 : 0,
        };
        // The damage may go to a guard instead.
        ForetellLosses(forecast,
            forecast.PlayerUnit == this ? own : BeforeBlows(forecast.PlayerUnit, enemy, isShot),
            forecast.EnemyUnit == enemy ? other : BeforeBlows(forecast.EnemyUnit, enemy, isShot), enemy, struck: stands && !isShot ? other.Unit : null);
        return forecast;
    }

    /// <summary>A rough estimate, for the computer, of whether this unit would beat the target in a melee.</summary>
    public bool IsDefeat(QaUnitParam target) => Beats(target, ATK());

    public bool IsDefeatIndirect(QaUnitParam target) => Beats(target, IndirectATK());

    bool HasAbility(TriggerType trigger) => Array.Exists(abilities, ability => ability.IsTrigger(trigger));

    bool Beats(QaUnitParam target, int strength)
    {
        // First strike and ambush outweigh any attack value, so a unit without them never beats one that strikes first.
        var force = strength + (Sense(target) ? FirstStrikeWorth : 0) + (Hukuhei() ? FirstStrikeWorth : 0);
        var resistance = target.HP() + (target.Otate() ? ShieldWorth : 0) + (target.Sense(this) ? FirstStrikeWorth : 0);
        return force >= resistance;
    }

    void ForetellLosses(QaPredictionData forecast, Draft own, Draft other, QaUnitParam enemy, QaUnitParam? struck)
    {
        var taken = own.Unit.Reduce(forecast.PlayerDamage, forecast.IsIndirectAttack);
        var dealt = other.Unit.Reduce(forecast.EnemyDamage, forecast.IsIndirectAttack);
        var lead = forecast.PlayerPriority - forecast.EnemyPriority;
        // A unit that is killed by the first strike can't strike back, unless its guard dies instead.
        if (lead > 0 && dealt >= other.HealthLeft && forecast.EnemyUnit == enemy)
            taken = -1;
        if (lead < 0 && taken >= own.HealthLeft && forecast.PlayerUnit == this)
            dealt = -1;
        // Spikes don't hurt a unit that is already dead.
        if (struck != null && SpikesOf(enemy, struck, taken) is > 0 and var spikes && !own.After(taken).Falls)
            taken = Math.Max(0, taken) + spikes;
        (forecast.PlayerDamage, forecast.IsPlayerUnitDead) = own.After(taken);
        (forecast.EnemyDamage, forecast.IsEnemyUnitDead) = other.After(dealt);
    }

    /// <summary>The unit as it is certain to be after the abilities that this unit's attack triggers.</summary>
    Draft BeforeBlows(QaUnitParam unit, QaUnitParam enemy, bool isShot)
    {
        // A unit that attacks in a melee leaves the protection of its fence.
        var leavesFence = unit == this && !isShot;
        if (!HasAbility(TriggerType.ATTACK))
            return new(unit, leavesFence);
        var draft = DraftOf(unit, leavesFence);
        Foretell(TriggerType.ATTACK, this, enemy, unit, draft);
        return draft;
    }

    /// <summary>The damage that this unit is certain to take from the enemy's abilities for striking the enemy.</summary>
    /// <param name="struck">The enemy after the attack, which may have disabled its abilities.</param>
    int SpikesOf(QaUnitParam enemy, QaUnitParam struck, int blow)
    {
        if (!enemy.HasAbility(TriggerType.DEFENCE))
            return 0;
        var draft = DraftOf(this, leavesFence: true);
        if (blow >= 0)
            draft.Hit(blow);
        var before = draft.Hurt;
        enemy.Foretell(TriggerType.DEFENCE, struck, this, this, draft);
        return draft.Hurt - before;
    }

    static Draft DraftOf(QaUnitParam unit, bool leavesFence)
    {
        var copy = unit.Apart();
        copy.zone = UNIT_STATUS.NONE; // otherwise, changing sides on the board would destroy the fence under the unit
        return new(copy, leavesFence);
    }

    void Foretell(TriggerType occasion, QaUnitParam self, QaUnitParam opponent, QaUnitParam unit, Draft draft)
    {
        var last = attackTargetUid;
        attackTargetUid = opponent.uid;
        try
        {
            foreach (var ability in abilities)
                ability.Foretell(occasion, self, unit, draft);
        }
        finally
        {
            attackTargetUid = last;
        }
    }

    internal int Reduce(int damage, bool isShot) =>
        damage < 0 ? damage : Otate() || isShot && Enbou() ? 0 : Protect(damage, Ordinary);

    /// <summary>The unit's action on that cell. If it can't walk to an enemy, it may still shoot at it.</summary>
    QaUnitRange Reach(Position cell)
    {
        var reach = EnableRange();
        var possible = Array.FindIndex(reach, entry => entry.Pos == cell && entry is { status: RANGE_STATUS.ENABLE, view: not RANGE_VIEW.LOCK });
        return possible >= 0 ? reach[possible] : Array.Find(reach, entry => entry.Pos == cell);
    }
}
