namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    /// <summary>The kinds of damage: a strike or an effect, and a burning cell.</summary>
    public const int Ordinary = 0, Fire = 1;

    // A death check is under way; another one for the same unit waits for its end.
    bool isBeingChecked, wasHurtWhileChecked;

    /// <summary>
    /// Hurts the unit, or the guard that stands in for it. Answers the damage after the unit's own protection; a
    /// negative amount means that nobody struck.
    /// </summary>
    public int Damage(int damage, int element = Ordinary)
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
        damage = Protect(damage, element);
        var passed = Saku() && data.board.Index(pos) is { } ground ? ground.Damage(damage) : damage;
        if (guard == null)
            hp -= passed;
        if (role == UNIT_ROLE.LEADER)
            manager.CountLeaderDamage(damage, owner);
        isDownHp |= passed > 0;
        return damage;
    }

    /// <summary>The guard of a leader: of the units that shield it, the one that was played first.</summary>
    public QaUnitParam? GetKeigoUnit() => GuardAmong(player.board);

    /// <summary>Who is hurt when this unit is hit.</summary>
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
    /// Sends a dead unit to the trash, and ends the battle when it was a leader; a unit that was hurt and lives may
    /// answer with its abilities. Whoever hurts units calls this for them.
    /// </summary>
    public void DeadTimeline(bool isDeadAbility)
    {
        if (isBeingChecked)
        {
            wasHurtWhileChecked = true;
            return;
        }
        isBeingChecked = true;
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
            if (wasHurtWhileChecked && isdead)
                Die(isDeadAbility);
        }
        finally
        {
            isBeingChecked = wasHurtWhileChecked = false;
        }
    }

    /// <summary>Takes all the unit's life. Not even a bonus on its health saves it from the next death check.</summary>
    internal void Fall()
    {
        hp = 0;
        destruct = true;
    }

    public void ReturnHand()
    {
        // Whoever changes sides in a hand is in the other one by now.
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

    /// <summary>Who is hurt when this unit is hit, as far as that side sees.</summary>
    QaUnitParam DamageUnitSeenBy(Actor side) => GuardAmong(data.BoardCard(side)) ?? this;

    QaUnitParam? GuardAmong(QaUnitParam[] units)
    {
        if (role != UNIT_ROLE.LEADER)
            return null;
        QaUnitParam? first = null;
        foreach (var unit in units)
            if (unit != this && unit.owner == owner && unit.Keigo() && (first == null || unit.useTime < first.useTime))
                first = unit;
        return first;
    }

    int Protect(int damage, int element)
    {
        if (Tougun())
            damage = element == Fire ? damage * 2 : (damage + 1) / 2;
        return Math.Max(0, damage - (states.Find(StateId.Kouhi)?.variable ?? 0));
    }

    void Die(bool isDeadAbility)
    {
        if (isDeadAbility)
            abilities.Excute(TriggerType.DEAD, null);
        // Its last act was to escape: it lies there as good as new.
        if (status is UNIT_STATUS.HAND or UNIT_STATUS.DECK && !isdead)
            return;
        manager.AddTL(new(TL_Type.DEAD) { user = owner, what = uid, values = [new(Copy())] });
        var side = owner;
        // Cards die in other zones too, in a duel or an ambush, and may come back with their printed values.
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
