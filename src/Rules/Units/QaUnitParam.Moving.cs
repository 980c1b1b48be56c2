namespace QaGameLib.BattleCore;

// Inside the namespace, so that its Tuple takes precedence over System.Tuple.
using QaGameLib.BattleCore.Extensions;

public sealed partial class QaUnitParam
{
    /// <summary>
    /// Simulates a move along the column. Returns whether the way is free, and the cell where the move ends: that of the first unit in the way, or
    /// the last one before a cell that the unit may not enter.
    /// </summary>
    public Tuple<bool, Position> DryMove(int rows)
    {
        var end = pos;
        for (var step = 1; step <= Math.Abs(rows); step++)
        {
            var cell = new Position(pos.x, pos.y + step * Math.Sign(rows));
            if (!data.board.IsMovePosition(cell, this))
                return new(false, end);
            end = cell;
            if (data.FindCard(cell) != null)
                return new(false, end);
        }
        return new(true, end);
    }

    /// <summary>
    /// Moves the unit, which fights if it meets an enemy. Returns true if a charge has defeated the enemy: the caller must then continue the move to
    /// the same cell.
    /// </summary>
    public bool Move(Position target)
    {
        var end = GetMoveEnd(target);
        if (status != UNIT_STATUS.FIELD || !data.board.IsMovePosition(end, this))
            return false;
        var other = data.FindCard(end);
        if (other == null || other == this)
        {
            StepTo(end);
            ApplyFenceAndFarEdge();
            return false;
        }
        return other.owner != owner && new Melee(this, other).Fight(end, target);
    }

    /// <summary>Moves the unit as far as possible, including all fights of a charge.</summary>
    internal void MoveUntilStopped(Position target)
    {
        while (Move(target))
        {
        }
    }

    /// <summary>The cell where a move ends or meets another unit. Only moves along the column can be blocked on the way.</summary>
    internal Position GetMoveEnd(Position target) => target.x == pos.x ? DryMove(target.y - pos.y).Item2 : target;

    /// <summary>Shoots, after a move if a cell is given. If the unit doesn't get there, it doesn't shoot.</summary>
    public void IndirectAttack(QaUnitParam target, Position cell)
    {
        if (cell != Position.Default)
            MoveUntilStopped(cell);
        if (status == UNIT_STATUS.FIELD && (cell == Position.Default || pos == cell))
            new Shot(this, target).Fight();
    }

    /// <summary>Makes the unit fight without moving, because of an effect.</summary>
    public void KyoshokuAttack(QaUnitParam target) => new ForcedFight(this, target).Fight();

    /// <summary>Applies the states that grant another action after a move or attack.</summary>
    public void GrantExtraActions()
    {
        foreach (var state in StateFactory.AfterActionStates)
            StateExcute(state);
    }

    /// <summary>Whether the unit can break through the far edge. A leader would end up in the deck, and nobody could win.</summary>
    public bool CanBreakThrough => role != UNIT_ROLE.LEADER && (data.rule.returns.back == 0 || SoldierKind.IsMounted(soldier.ID));

    /// <summary>Applies the rules of the far edge: most units are sent back one cell, mounted ones break through and collect their rewards.</summary>
    public bool Bounce()
    {
        if (status != UNIT_STATUS.FIELD || !IsFarEdge(pos))
            return false;
        if (!CanBreakThrough)
        {
            // If the unit can't leave its cell, the move would lead here again, endlessly.
            if (data.board.IsMovePosition(pos - ForwardStep, this))
                MoveUntilStopped(pos - ForwardStep);
            return true;
        }
        if (Bousou())
        {
            MarkDead();
            DeadTimeline(true);
            return true;
        }
        abilities.Excute(TriggerType.RETURN, null);
        if (status != UNIT_STATUS.FIELD)
            return true;
        CollectRewards();
        // If a guard died for its leader, its abilities may have removed this unit too.
        if (status == UNIT_STATUS.FIELD)
            ReturnDeck(true);
        data.currentPlayer.returns++;
        return true;
    }

    /// <summary>The offset of one row toward the opponent's home.</summary>
    public Position ForwardStep => new(0, owner == Actor.PLAYER ? -1 : 1);

    void StepTo(Position target)
    {
        manager.AddTL(new(TL_Type.MOVE) { user = owner, values = [new(Copy()) { move = target }] });
        foreach (var ground in data.board.BetweenBoard(pos, target))
            ground.BreakSaku(owner);
        pos = target;
    }

    /// <summary>
    /// Applies the fence or the far edge that the unit has just reached, by a move or otherwise. Other ground only acts when a turn begins or ends.
    /// </summary>
    internal void ApplyFenceAndFarEdge()
    {
        UseOrBreakFence();
        Bounce();
    }

    /// <summary>Takes cover behind a fence on the unit's cell, or destroys an enemy's.</summary>
    internal void UseOrBreakFence()
    {
        if (status == UNIT_STATUS.FIELD)
            data.board.Index(pos)?.UnitOnSaku(this);
    }

    /// <summary>Gives a side control of the unit without moving it. The unit may be on a fence of its old side.</summary>
    internal void ChangeSides(Actor side)
    {
        if (owner == side || status != UNIT_STATUS.FIELD)
            return;
        owner = side;
        UseOrBreakFence();
    }

    void CollectRewards()
    {
        var other = data.players[owner.Reverse()];
        if (soldier.bounce_damage > 0)
            DamageLeader(other.leader, soldier.bounce_damage);
        player.AddPP(soldier.bounce_pp_up);
        if (soldier.bounce_pp_down > 0)
            other.lockpp += soldier.bounce_pp_down;
        for (var i = 0; i < soldier.bounce_draw; i++)
            player.CardDraw();
        if (soldier.bounce_HD > 0)
            DiscardFrom(other.hand, soldier.bounce_HD);
    }

    void DamageLeader(QaUnitParam leader, int damage)
    {
        var damagedUnit = leader.GetDamageUnit();
        var hpDown = damagedUnit.Damage(damage);
        manager.AddTL(new(TL_Type.DAMAGE) { user = owner, what = (int)FightKind.Breakthrough, values = [new(Copy()), new(leader)] });
        manager.AddTL(new(TL_Type.ATTACK) { user = owner, values = [new(Copy()), new(damagedUnit.Copy()) { hpDown = hpDown }] });
        manager.AddTL(new(TL_Type.DAMAGE_END) { user = owner });
        leader.CheckKeigoUnitDead();
        data.LeaderDead();
        leader.DeadTimeline(true);
        manager.AddTL(new(TL_Type.AFTER_BATTLE) { user = owner, values = [new(Copy()), new(damagedUnit.Copy())] });
    }

    void DiscardFrom(QaUnitParam[] hand, int count)
    {
        // Discarding a whole hand draws no random number.
        var chosen = count >= hand.Length ? hand : data.Shuffle([.. hand])[..count];
        foreach (var card in chosen)
            card.ReturnTrash();
    }
}
