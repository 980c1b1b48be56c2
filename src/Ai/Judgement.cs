namespace QaGameAI;

/// <summary>The checks that the computer makes before a unit acts. It only looks one move ahead.</summary>
static class Judgement
{
    const int MaxTradeLoss = 5; // in card value, which is about twice the cost
    const int LowHealth = 10;

    extension(QaUnitParam unit)
    {
        public QaUnitParam[] Enemies => unit.manager.data.players[unit.owner.Reverse()].board;

        /// <summary>Whether a shot at the enemy would be useless: it does no damage, breaks no shield, and triggers no ability of this unit.</summary>
        public bool IsWastedShot(QaUnitParam enemy)
        {
            var strength = unit.IndirectATK();
            var damagedUnit = enemy.GetDamageUnit();
            var breaksShield = strength >= 0 && (enemy.Otate() || damagedUnit.Otate());
            var doesDamage = !enemy.Enbou() && damagedUnit.GetDamageAfterArmour(strength, QaUnitParam.NormalDamage) > 0;
            return !breaksShield && !doesDamage && !unit.HasAbility(TriggerType.ATTACK);
        }

        /// <summary>
        /// Whether a melee attack on the enemy would be useless: it does no harm, or this unit dies and the enemy survives. Damage to a leader is
        /// always worth the unit.
        /// </summary>
        /// <param name="hasNothingToLose">Whether this unit could be killed where it is. Then any damage is worth its death.</param>
        public bool IsWastedMelee(QaUnitParam enemy, bool hasNothingToLose)
        {
            var forecast = unit.GetPredictionData(enemy);
            var breaksShield = unit.ATK() > 0 && forecast.EnemyDamage >= 0 && forecast.EnemyUnit.Otate();
            if (forecast.EnemyDamage <= 0 && !breaksShield && !unit.HasAbility(TriggerType.ATTACK))
                return true;
            return forecast.IsPlayerUnitDead && !forecast.IsEnemyUnitDead && enemy.role != UNIT_ROLE.LEADER
                && !(hasNothingToLose && forecast.EnemyDamage > 0);
        }

        /// <summary>
        /// Whether the unit should not attack this enemy, even if the enemy's cell is valuable: it would lose more health than the enemy without
        /// killing it, it could kill another one, the enemy is a charmed ally that will return by itself or isn't worth the unit's death, or it is a
        /// leader that a little damage would only provoke.
        /// </summary>
        /// <param name="hasNothingToLose">Whether this unit could be killed where it is. Then its own losses don't count.</param>
        public bool IsPoorAttack(QaUnitParam enemy, QaUnitRange act, bool hasNothingToLose)
        {
            var forecast = unit.GetPredictionData(enemy, act);
            var (price, isLost) = hasNothingToLose && forecast.EnemyDamage > 0 ? (0, false) : (forecast.PlayerDamage, forecast.IsPlayerUnitDead);
            if (forecast.IsEnemyUnitDead)
                return isLost && !unit.IsFairTrade(enemy);
            if (enemy.role == UNIT_ROLE.LEADER)
                return enemy.HP() > LowHealth
                    && (isLost && forecast.EnemyDamage < 2 || forecast.EnemyDamage == 1 && forecast.EnemyUnit == enemy && enemy.HasAbility(TriggerType.DAMAGE_HIT));
            var isMelee = !forecast.IsIndirectAttack;
            var costsMore = forecast.EnemyDamage < price && (isMelee || isLost);
            return costsMore || enemy.master == unit.owner || isMelee && unit.CanKillInMelee(allowDeath: true);
        }

        /// <summary>Whether this unit could kill an enemy soldier in a melee.</summary>
        /// <param name="allowDeath">Whether the unit may die too.</param>
        public bool CanKillInMelee(bool allowDeath)
        {
            // A copy, since each forecast overwrites the ranges.
            foreach (var entry in unit.EnableRange().ToArray())
                if (entry is { type: RANGE_TYPE.ATTACK, status: RANGE_STATUS.ENABLE } && entry.view != RANGE_VIEW.LOCK
                    && unit.FindOpponent(entry) is { role: not UNIT_ROLE.LEADER } enemy
                    && unit.GetPredictionData(enemy) is { IsEnemyUnitDead: true } forecast
                    && (!forecast.IsPlayerUnitDead || allowDeath && unit.IsFairTrade(enemy)))
                    return true;
            return false;
        }

        /// <summary>Whether the card, if played on that cell, could act at once in a way that is worth its death.</summary>
        public bool HasGoodActionWhenPlayed(Position cell) => unit.CanActImmediately && unit.HasActionWhenPlayed(cell, act =>
            act.status == RANGE_STATUS.ENABLE && act.view != RANGE_VIEW.LOCK && (act.type == RANGE_TYPE.MOVE
                ? unit.IsFarEdge(act.Pos)
                : unit.manager.data.FindCard(act.Pos) is { } enemy
                    && !unit.IsWastedMelee(enemy, hasNothingToLose: false) && !unit.IsPoorAttack(enemy, act, hasNothingToLose: false)));

        bool IsFairTrade(QaUnitParam enemy) => unit.sdata.ev <= enemy.sdata.ev + MaxTradeLoss;

        /// <summary>Whether this unit would die if all enemies that can still act attacked it now.</summary>
        public bool CanBeKilledThisTurn()
        {
            var health = unit.HP();
            foreach (var enemy in unit.Enemies)
                if (enemy.IsActiveAction())
                    health -= enemy.GetMaxDamage(unit);
            return health <= 0;
        }

        int GetMaxDamage(QaUnitParam enemy)
        {
            var maxDamage = 0;
            foreach (var entry in unit.EnableRange().ToArray())
                if (entry.Pos == enemy.pos && entry is { status: RANGE_STATUS.ENABLE, view: not RANGE_VIEW.LOCK }
                    && entry.type is RANGE_TYPE.ATTACK or RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK
                    && unit.GetPredictionData(enemy, entry) is var forecast && forecast.EnemyUnit == enemy)
                    maxDamage = Math.Max(maxDamage, forecast.EnemyDamage);
            return maxDamage;
        }

        /// <summary>Whether a state will keep the unit from acting in its side's next turn.</summary>
        public bool CannotActNextTurn()
        {
            var turnEnds = unit.owner == unit.manager.data.turnPlayer ? 2 : 1;
            foreach (var state in unit.states)
                if (StateId.PreventsAction(state.ID) && !(state.TurnsLeft <= turnEnds))
                    return true;
            return false;
        }

        /// <summary>The unit's health on that cell, including the fence that would protect it there.</summary>
        public int GetHealthAt(Position cell) => unit.HPLocal()
            + (unit.manager.data.board.Index(cell) is { } ground && ground.IsSaku() && !ground.IsEnemySaku(unit.owner) ? ground.variable : 0);

        /// <summary>Whether moving there would bring the unit back to its current cell, because the far edge sends it back.</summary>
        public bool WouldBounceBackToStart(Position cell) => !unit.CanBreakThrough && unit.IsFarEdge(cell) && cell == unit.pos + unit.ForwardStep;

        /// <summary>Whether an enemy ability is certain to keep some newly played unit, possibly this card, from acting.</summary>
        public bool MayBeHeldWhenPlayed()
        {
            foreach (var enemy in unit.Enemies)
                foreach (var ability in enemy.abilities)
                    if (ability.PreventsActionOfNewEnemy(unit))
                        return true;
            return false;
        }

        /// <summary>Whether the unit, from that cell, could damage the enemy if it is a leader, or beat it otherwise.</summary>
        public bool Threatens(QaUnitParam target, Position from)
        {
            var isLeader = target.role == UNIT_ROLE.LEADER;
            return ReachesEnemy(unit.moveRange) && (isLeader || unit.IsDefeat(target))
                || ReachesEnemy(unit.indirectAtkRange) && (isLeader || unit.IsDefeatIndirect(target));

            bool ReachesEnemy(Position[] offsets)
            {
                foreach (var offset in offsets)
                    if (from.Shift(offset, unit.owner) == target.pos)
                        return true;
                return false;
            }
        }

        /// <summary>Whether an enemy could, from its current position, beat this unit on that cell and survive.</summary>
        public bool CanLoseFightAt(Position cell)
        {
            var health = unit.GetHealthAt(cell);
            foreach (var enemy in unit.Enemies)
                if (GetTotalDamage(enemy.GetThreat(unit, cell, rangedOnly: true)) >= health
                    || GetTotalDamage(enemy.GetThreat(unit, cell, rangedOnly: false)) >= health && !unit.IsDefeat(enemy))
                    return true;
            return false;

            int GetTotalDamage((int Hit, int Times) threat) => threat.Hit * (unit.Otate() ? threat.Times - 1 : threat.Times);
        }

        /// <summary>The total damage that all enemies could do to this unit on that cell, from their current positions.</summary>
        /// <param name="rangedOnly">Only counts shots, which most units can't answer.</param>
        public int GetDangerAt(Position cell, bool rangedOnly = false)
        {
            int danger = 0, maxHit = 0;
            foreach (var enemy in unit.Enemies)
            {
                var (hit, times) = enemy.GetThreat(unit, cell, rangedOnly);
                danger += hit * times;
                maxHit = Math.Max(maxHit, hit);
            }
            return unit.Otate() ? danger - maxHit : danger; // a shield blocks one hit
        }

        (int Hit, int Times) GetThreat(QaUnitParam target, Position cell, bool rangedOnly)
        {
            if (unit.CannotActNextTurn())
                return (0, 0);
            if (!rangedOnly && unit.MoveRange().AsSpan().Contains(cell))
                return (Math.Max(0, unit.GetStrengthAgainst(target)), unit.states.Has(StateId.TwoExtraAttacks) ? 3 : unit.states.Has(StateId.Hunjin) ? 2 : 1);
            return unit.CouldShootAt(cell) && !target.Enbou()
                ? (Math.Max(0, unit.IndirectATK()), 1 + Math.Max(unit.states.Sum(StateId.ExtraShots), unit.states.Has(StateId.Hunjin) ? 1 : 0))
                : (0, 0);
        }

        int GetStrengthAgainst(QaUnitParam target) =>
            unit.HasAbility(TriggerType.ATTACK) ? unit.SimulateAttackStart(unit, target, isShot: false).Unit.ATK() : unit.ATK();

        bool CouldShootAt(Position cell)
        {
            if (unit.IndirectAtkRange().AsSpan().Contains(cell))
                return true;
            foreach (var (target, _) in unit.MoveIndirectAtkRange())
                if (target == cell)
                    return true;
            return false;
        }
    }
}
