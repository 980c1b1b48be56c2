namespace QaGameLib.BattleCore;

// The checks that the computer makes before a unit acts. It only looks one move ahead.
public sealed partial class QaUnitParam
{
    const int MaxTradeLoss = 5; // in card value, which is about twice the cost
    const int LowHealth = 10;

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

    /// <summary>Whether a shot at the enemy would be useless: it does no damage, breaks no shield, and triggers no ability of this unit.</summary>
    public bool IsWastedShot(QaUnitParam enemy)
    {
        var strength = IndirectATK();
        var damagedUnit = enemy.GetDamageUnit();
        var breaksShield = strength >= 0 && (enemy.Otate() || damagedUnit.Otate());
        var doesDamage = !enemy.Enbou() && damagedUnit.ApplyArmour(strength, NormalDamage) > 0;
        return !breaksShield && !doesDamage && !HasAbility(TriggerType.ATTACK);
    }

    /// <summary>
    /// Whether a melee attack on the enemy would be useless: it does no harm, or this unit dies and the enemy survives. Damage to a leader is
    /// always worth the unit.
    /// </summary>
    /// <param name="isDoomed">Whether this unit could be killed where it is. Then any damage is worth its death.</param>
    public bool IsWastedMelee(QaUnitParam enemy, bool isDoomed)
    {
        var forecast = GetPredictionData(enemy);
        var breaksShield = ATK() > 0 && forecast.EnemyDamage >= 0 && forecast.EnemyUnit.Otate();
        if (forecast.EnemyDamage <= 0 && !breaksShield && !HasAbility(TriggerType.ATTACK))
            return true;
        return forecast.IsPlayerUnitDead && !forecast.IsEnemyUnitDead && enemy.role != UNIT_ROLE.LEADER
            && !(isDoomed && forecast.EnemyDamage > 0);
    }

    /// <summary>
    /// Whether the unit should not attack this enemy, even if the enemy's cell is valuable: it would lose more health than the enemy without killing
    /// it, it could kill another one, the enemy is a charmed ally that will return by itself or isn't worth the unit's death, or it is a leader that
    /// a little damage would only provoke.
    /// </summary>
    /// <param name="isDoomed">Whether this unit could be killed where it is. Then its own losses don't count.</param>
    public bool IsPoorAttack(QaUnitParam enemy, QaUnitRange act, bool isDoomed)
    {
        var forecast = GetPredictionData(enemy, act);
        var (price, isLost) = isDoomed && forecast.EnemyDamage > 0 ? (0, false) : (forecast.PlayerDamage, forecast.IsPlayerUnitDead);
        if (forecast.IsEnemyUnitDead)
            return isLost && !IsFairTrade(enemy);
        if (enemy.role == UNIT_ROLE.LEADER)
            return enemy.HP() > LowHealth
                && (isLost && forecast.EnemyDamage < 2 || forecast.EnemyDamage == 1 && forecast.EnemyUnit == enemy && enemy.HasAbility(TriggerType.DAMAGE_HIT));
        var isMelee = !forecast.IsIndirectAttack;
        var costsMore = forecast.EnemyDamage < price && (isMelee || isLost);
        return costsMore || enemy.master == owner || isMelee && CanKillInMelee(allowDeath: true);
    }

    /// <summary>Whether this unit could kill an enemy soldier in a melee.</summary>
    /// <param name="allowDeath">Whether the unit may die too.</param>
    public bool CanKillInMelee(bool allowDeath)
    {
        // A copy, since each forecast overwrites the ranges.
        foreach (var entry in EnableRange().ToArray())
            if (entry is { type: RANGE_TYPE.ATTACK, status: RANGE_STATUS.ENABLE } && entry.view != RANGE_VIEW.LOCK
                && FindOpponent(entry) is { role: not UNIT_ROLE.LEADER } enemy
                && GetPredictionData(enemy) is { IsEnemyUnitDead: true } forecast && (!forecast.IsPlayerUnitDead || allowDeath && IsFairTrade(enemy)))
                return true;
        return false;
    }

    /// <summary>Whether the card, if played on that cell, could act at once in a way that is worth its death.</summary>
    public bool HasGoodActionWhenPlayed(Position cell)
    {
        if (!CanActImmediately)
            return false;
        // The card itself is moved there temporarily, because the abilities of a copy would still refer to the original.
        var now = (pos, zone, actCnt);
        (pos, zone, actCnt) = (cell, UNIT_STATUS.FIELD, 1);
        try
        {
            return EnableRange().ToArray().Any(IsWorthwhile);
        }
        finally
        {
            (pos, zone, actCnt) = now;
        }

        bool IsWorthwhile(QaUnitRange act) => act.status == RANGE_STATUS.ENABLE && act.view != RANGE_VIEW.LOCK && (act.type == RANGE_TYPE.MOVE
            ? IsFarEdge(act.Pos)
            : data.FindCard(act.Pos) is { } enemy && !IsWastedMelee(enemy, isDoomed: false) && !IsPoorAttack(enemy, act, isDoomed: false));
    }

    bool IsFairTrade(QaUnitParam enemy) => sdata.ev <= enemy.sdata.ev + MaxTradeLoss;

    /// <summary>Whether this unit would die if all enemies that can still act attacked it now.</summary>
    public bool CanBeKilledNow()
    {
        var health = HP();
        foreach (var enemy in data.players[owner.Reverse()].board)
            if (enemy.IsActiveAction())
                health -= enemy.GetMaxDamage(this);
        return health <= 0;
    }

    int GetMaxDamage(QaUnitParam enemy)
    {
        var maxDamage = 0;
        foreach (var entry in EnableRange().ToArray())
            if (entry.Pos == enemy.pos && entry is { status: RANGE_STATUS.ENABLE, view: not RANGE_VIEW.LOCK }
                && entry.type is RANGE_TYPE.ATTACK or RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK
                && GetPredictionData(enemy, entry) is var forecast && forecast.EnemyUnit == enemy)
                maxDamage = Math.Max(maxDamage, forecast.EnemyDamage);
        return maxDamage;
    }

    /// <summary>Whether a state will keep the unit from acting in its side's next turn.</summary>
    public bool IsHeldNextTurn()
    {
        var turnEnds = owner == data.turnPlayer ? 2 : 1;
        foreach (var state in states)
            if (StateId.PreventsAction(state.ID) && !(state.TurnsLeft <= turnEnds))
                return true;
        return false;
    }

    /// <summary>The unit's health on that cell, including the fence that would protect it there.</summary>
    public int GetHealthAt(Position cell) =>
        data.board.Index(cell) is { } ground && ground.IsSaku() && !ground.IsEnemySaku(owner) ? HPLocal() + ground.variable : HPLocal();

    /// <summary>Whether moving there would bring the unit back to its current cell, because the far edge sends it back.</summary>
    public bool IsWastedMove(Position cell) => !CanBreakThrough && IsFarEdge(cell) && cell == pos + Forward;

    /// <summary>Whether an enemy ability is certain to keep some newly played unit, possibly this card, from acting.</summary>
    public bool IsHeldWhenPlayed()
    {
        foreach (var enemy in data.players[owner.Reverse()].board)
            foreach (var ability in enemy.abilities)
                if (ability.PreventsActionOfNewEnemy(this))
                    return true;
        return false;
    }

    /// <summary>Whether the unit, from that cell, could damage the enemy if it is a leader, or beat it otherwise.</summary>
    public bool Threatens(QaUnitParam enemy, Position from)
    {
        var isLeader = enemy.role == UNIT_ROLE.LEADER;
        return ReachesEnemy(moveRange) && (isLeader || IsDefeat(enemy)) || ReachesEnemy(indirectAtkRange) && (isLeader || IsDefeatIndirect(enemy));

        bool ReachesEnemy(Position[] offsets)
        {
            foreach (var offset in offsets)
                if (from.Shift(offset, owner) == enemy.pos)
                    return true;
            return false;
        }
    }

    /// <summary>Whether an enemy could, from its current position, beat this unit on that cell and survive.</summary>
    public bool CanBeBeatenAt(Position cell)
    {
        var health = GetHealthAt(cell);
        foreach (var enemy in data.players[owner.Reverse()].board)
            if (GetTotalDamage(enemy.GetThreat(this, cell, rangedOnly: true)) >= health
                || GetTotalDamage(enemy.GetThreat(this, cell, rangedOnly: false)) >= health && !IsDefeat(enemy))
                return true;
        return false;

        int GetTotalDamage((int Hit, int Times) threat) => threat.Hit * (Otate() ? threat.Times - 1 : threat.Times);
    }

    /// <summary>The total damage that all enemies could do to this unit on that cell, from their current positions.</summary>
    public int GetDangerAt(Position cell) => GetDangerAt(cell, rangedOnly: false);

    /// <summary>The same for ranged attacks only, which most units can't answer.</summary>
    public int GetRangedDangerAt(Position cell) => GetDangerAt(cell, rangedOnly: true);

    int GetDangerAt(Position cell, bool rangedOnly)
    {
        int danger = 0, maxHit = 0;
        foreach (var enemy in data.players[owner.Reverse()].board)
        {
            var (hit, times) = enemy.GetThreat(this, cell, rangedOnly);
            danger += hit * times;
            maxHit = Math.Max(maxHit, hit);
        }
        return Otate() ? danger - maxHit : danger; // a shield blocks one hit
    }

    (int Hit, int Times) GetThreat(QaUnitParam target, Position cell, bool rangedOnly)
    {
        if (IsHeldNextTurn())
            return (0, 0);
        if (!rangedOnly && MoveRange().AsSpan().Contains(cell))
            return (Math.Max(0, GetStrengthAgainst(target)), states.Has(StateId.TwoExtraAttacks) ? 3 : states.Has(StateId.Hunjin) ? 2 : 1);
        return CouldShootAt(cell) && !target.Enbou()
            ? (Math.Max(0, IndirectATK()), 1 + Math.Max(states.Sum(StateId.Volley), states.Has(StateId.Hunjin) ? 1 : 0))
            : (0, 0);
    }

    int GetStrengthAgainst(QaUnitParam target) => HasAbility(TriggerType.ATTACK) ? SimulateAttackStart(this, target, isShot: false).Unit.ATK() : ATK();

    bool CouldShootAt(Position cell)
    {
        if (IndirectAtkRange().AsSpan().Contains(cell))
            return true;
        foreach (var (target, _) in MoveIndirectAtkRange())
            if (target == cell)
                return true;
        return false;
    }
}
