namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    /// <summary>The kinds of damage: by strikes and effects, and by burning cells.</summary>
    public const int NormalDamage = 0, FireDamage = 1;

    // Set during a death check. A second check of the same unit waits until the first is finished.
    bool isCheckingDeath, needsRecheck;

    /// <summary>
    /// Damages the unit, or the guard that protects it. Returns the damage after the unit's own protection. A negative amount means that there was no
    /// strike.
    /// </summary>
    public int Damage(int damage, int element = NormalDamage)
    {
        if (damage < 0)
            return damage;
        if (StateExcute(StateId.Otate))
        {
            StateDelete(StateId.Otate, true);
            damage = 0;
        }
        var guard = GetKeigoUnit();
        guard?.Damage(damage);
        StateDelete(StateId.Hukuhei, true);
        damage = GetDamageAfterArmour(damage, element);
        var remainingDamage = Saku() && data.board.Index(pos) is { } ground ? ground.Damage(damage) : damage;
        if (guard == null)
            hp -= remainingDamage;
        if (role == UNIT_ROLE.LEADER)
            manager.CountLeaderDamage(damage, owner);
        isDownHp |= remainingDamage > 0;
        return damage;
    }

    /// <summary>The guard of a leader. If several units guard it, the one that was played first.</summary>
    public QaUnitParam? GetKeigoUnit() => FindGuard(player.board);

    /// <summary>The unit that takes the damage when this one is hit: itself or its guard.</summary>
    public QaUnitParam GetDamageUnit() => GetKeigoUnit() ?? this;

    public void CheckKeigoUnitDead() => GetKeigoUnit()?.DeadTimeline(true);

    public void CheckDamageTriggerAbility(int damage)
    {
        if (damage > 0)
            abilities.Excute(TriggerType.DAMAGE, null);
    }

    public int Heal(int amount)
    {
        hp += amount;
        return amount;
    }

    public int AtkUp(int amount)
    {
        atk += amount;
        return amount;
    }

    public int AtkDown(int amount)
    {
        atk = Math.Max(0, atk - amount);
        return amount;
    }

    /// <summary>
    /// Moves a dead unit to the trash, and ends the battle if it was a leader. If the unit was damaged but survived, triggers its abilities. Must be
    /// called after dealing damage.
    /// </summary>
    public void DeadTimeline(bool isDeadAbility)
    {
        if (isCheckingDeath)
        {
            needsRecheck = true;
            return;
        }
        isCheckingDeath = true;
        try
        {
            if (isdead)
            {
                Die(isDeadAbility);
                return;
            }
            if (isDownHp)
            {
                abilities.Excute(TriggerType.DAMAGE_HIT, null);
                isDownHp = false;
            }
            if (needsRecheck && isdead)
                Die(isDeadAbility);
        }
        finally
        {
            isCheckingDeath = needsRecheck = false;
        }
    }

    /// <summary>Kills the unit at its next death check, even if it has a health bonus.</summary>
    internal void MarkDead()
    {
        hp = 0;
        destruct = true;
    }

    public void ReturnHand()
    {
        // If the card changes sides in a hand, it is already counted in the new one.
        if (player.hand.Count(card => card != this) >= QaPlayer.HandLimit)
        {
            ReturnTrash();
            return;
        }
        LeaveField(UNIT_STATUS.HAND);
        manager.AddTL(new(TL_Type.HAND_RETURN) { user = owner, values = [new(Copy())] });
    }

    public void ReturnTrash()
    {
        LeaveField(UNIT_STATUS.DESTROY);
        manager.AddTL(new(TL_Type.TRASH_RETURN) { user = owner, values = [new(this)] });
    }

    public void ReturnDeck(bool bounce)
    {
        LeaveField(UNIT_STATUS.DECK);
        manager.AddTL(new(TL_Type.DECK_RETURN) { user = owner, what = bounce ? 1 : 0, values = [new(Copy())] });
        player.Shuffle();
    }

    /// <summary>The unit that takes the damage when this one is hit, as far as the given side can see.</summary>
    QaUnitParam GetDamageUnitSeenBy(Actor side) => FindGuard(data.BoardCard(side)) ?? this;

    QaUnitParam? FindGuard(QaUnitParam[] units)
    {
        if (role != UNIT_ROLE.LEADER)
            return null;
        QaUnitParam? first = null;
        foreach (var unit in units)
            if (unit != this && unit.owner == owner && unit.Keigo() && (first == null || unit.useTime < first.useTime))
                first = unit;
        return first;
    }

    internal int GetDamageAfterArmour(int damage, int element)
    {
        if (Tougun())
            damage = element == FireDamage ? damage * 2 : (damage + 1) / 2;
        return Math.Max(0, damage - (states.Find(StateId.Kouhi)?.variable ?? 0));
    }

    void Die(bool isDeadAbility)
    {
        if (isDeadAbility)
            abilities.Excute(TriggerType.DEAD, null);
        // The unit escaped to a hand or deck with its last ability, and has been reset.
        if (status is UNIT_STATUS.HAND or UNIT_STATUS.DECK && !isdead)
            return;
        manager.AddTL(new(TL_Type.DEAD) { user = owner, what = uid, values = [new(Copy())] });
        var side = owner;
        // Cards can also die in other zones, in a duel or an ambush, and may return with their printed values.
        Reset();
        status = UNIT_STATUS.DESTROY;
        manager.AddAchieve(DEF_ACHIEVE.DEAD, 1, master);
        data.currentPlayer.dead++;
        if (role == UNIT_ROLE.LEADER)
            throw new QaGameException(ResultCode.LeaderDead, "leader is dead", side);
    }

    void LeaveField(UNIT_STATUS to)
    {
        if (status == UNIT_STATUS.FIELD)
            Reset();
        status = to;
    }
}
