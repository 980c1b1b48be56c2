namespace QaGameLib.BattleCore;

// Within the namespace, where its Tuple goes before the system's.
using QaGameLib.BattleCore.Extensions;

public sealed partial class QaUnitParam
{
    /// <summary>
    /// Walks along its column without moving. Tells whether the way was free to its end, and where it ends: on the first
    /// unit in the way, or before the first cell that the unit may not enter.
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
    /// Moves the unit, which fights where it meets an enemy. True asks the caller to move it on toward the same cell:
    /// a charge has broken through.
    /// </summary>
    public bool Move(Position target)
    {
        var end = EndOfWay(target);
        if (status != UNIT_STATUS.FIELD || !data.board.IsMovePosition(end, this))
            return false;
        var other = data.FindCard(end);
        if (other == null || other == this)
        {
            StepTo(end);
            Land();
            return false;
        }
        return other.owner != owner && new Melee(this, other).Fight(end, target);
    }

    /// <summary>Moves the unit as far as it gets, through everybody whom its charge breaks.</summary>
    internal void MoveOn(Position target)
    {
        while (Move(target))
        {
        }
    }

    /// <summary>Where a move toward the cell ends or meets somebody. Only those along the column can be stopped on their way.</summary>
    internal Position EndOfWay(Position target) => target.x == pos.x ? DryMove(target.y - pos.y).Item2 : target;

    /// <summary>Shoots, after a move when a cell is given. Whoever does not get there does not shoot.</summary>
    public void IndirectAttack(QaUnitParam target, Position cell)
    {
        if (cell != Position.Default)
            MoveOn(cell);
        if (status == UNIT_STATUS.FIELD && (cell == Position.Default || pos == cell))
            new Shot(this, target).Fight();
    }

    /// <summary>An effect makes the unit fight from where it stands.</summary>
    public void KyoshokuAttack(QaUnitParam target) => new ForcedFight(this, target).Fight();

    /// <summary>After a move or attack, some states give the unit another action.</summary>
    public void ActAgain()
    {
        foreach (var state in StateFactory.AfterActions)
            StateExcute(state);
    }

    /// <summary>Whether the far edge lets it through. A leader would lie in the deck then, and nobody could win any more.</summary>
    public bool BreaksThrough => role != UNIT_ROLE.LEADER && (data.rule.returns.back == 0 || Soldier.IsMounted(soldier.ID));

    /// <summary>What happens on the far edge: most units step back, mounted ones break through and collect their rewards.</summary>
    public bool Bounce()
    {
        if (status != UNIT_STATUS.FIELD || !IsFarEdge(pos))
            return false;
        if (!BreaksThrough)
        {
            // A move that ends on the unit's own cell would lead here again, and never end.
            if (data.board.IsMovePosition(pos - Forward, this))
                MoveOn(pos - Forward);
            return true;
        }
        if (Bousou())
        {
            Fall();
            DeadTimeline(true);
            return true;
        }
        abilities.Excute(TriggerType.RETURN, null);
        if (status != UNIT_STATUS.FIELD)
            return true;
        CollectBreakthrough();
        // A guard that fell for its leader may have taken the unit along.
        if (status == UNIT_STATUS.FIELD)
            ReturnDeck(true);
        data.currentPlayer.returns++;
        return true;
    }

    /// <summary>One row toward the other side's home.</summary>
    public Position Forward => new(0, owner == Actor.PLAYER ? -1 : 1);

    void StepTo(Position target)
    {
        manager.AddTL(new(TL_Type.MOVE) { user = owner, values = [new(Copy()) { move = target }] });
        foreach (var ground in data.board.BetweenBoard(pos, target))
            ground.BreakSaku(owner);
        pos = target;
    }

    /// <summary>What a cell does to whoever has just come to it, on foot or otherwise.</summary>
    internal void Land()
    {
        StandOnGround();
        Bounce();
    }

    /// <summary>Takes cover behind the fence on the unit's cell, or tears down an enemy's.</summary>
    internal void StandOnGround()
    {
        if (status == UNIT_STATUS.FIELD)
            data.board.Index(pos)?.UnitOnSaku(this);
    }

    /// <summary>Puts the unit under a side's command where it stands, which may be on a fence of the side that it leaves.</summary>
    internal void ChangeSides(Actor side)
    {
        if (owner == side || status != UNIT_STATUS.FIELD)
            return;
        owner = side;
        StandOnGround();
    }

    void CollectBreakthrough()
    {
        var other = data.players[owner.Reverse()];
        if (soldier.bounce_damage > 0)
            HurtLeader(other.leader, soldier.bounce_damage);
        player.AddPP(soldier.bounce_pp_up);
        if (soldier.bounce_pp_down > 0)
            other.lockpp += soldier.bounce_pp_down;
        for (var i = 0; i < soldier.bounce_draw; i++)
            player.CardDraw();
        if (soldier.bounce_HD > 0)
            DiscardFrom(other.hand, soldier.bounce_HD);
    }

    void HurtLeader(QaUnitParam leader, int damage)
    {
        var hurt = leader.GetDamageUnit();
        var hpDown = hurt.Damage(damage);
        manager.AddTL(new(TL_Type.DAMAGE) { user = owner, what = (int)ExchangeKind.Breakthrough, values = [new(Copy()), new(leader)] });
        manager.AddTL(new(TL_Type.ATTACK) { user = owner, values = [new(Copy()), new(hurt.Copy()) { hpDown = hpDown }] });
        manager.AddTL(new(TL_Type.DAMAGE_END) { user = owner });
        leader.CheckKeigoUnitDead();
        data.LeaderDead();
        leader.DeadTimeline(true);
        manager.AddTL(new(TL_Type.AFTER_BATTLE) { user = owner, values = [new(Copy()), new(hurt.Copy())] });
    }

    void DiscardFrom(QaUnitParam[] hand, int count)
    {
        // A hand that goes whole draws no random number.
        var chosen = count >= hand.Length ? hand : data.Shuffle([.. hand])[..count];
        foreach (var card in chosen)
            card.ReturnTrash();
    }
}
