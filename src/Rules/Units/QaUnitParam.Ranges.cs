namespace QaGameLib.BattleCore;

// Inside the namespace, so that its Tuple takes precedence over System.Tuple.
using QaGameLib.BattleCore.Extensions;

public sealed partial class QaUnitParam
{
    Position[] cacheMoveRange = [];
    Position[] cacheIndirectAtkCache = [];
    Tuple<Position, Position>[] cacheMoveIndirectAtkRange = [];
    QaUnitRange[] unitRange = [];

    /// <summary>Offsets as seen by <see cref="Actor.PLAYER"/>. Units share these arrays, so replace them, but never change them.</summary>
    public Position[] moveRange { get; set; }
    public Position[] indirectAtkRange { get; set; }

    /// <summary>The cells that the card's ability reaches when it is played, for display.</summary>
    public Position[]? abilityRange { get; private set; }
    public Position[]? abilityRangeFieldTarget { get; private set; }

    /// <summary>The cells that the unit can move to. Like all ranges here, the array is overwritten by the next call.</summary>
    public Position[] MoveRange() => ToCells(moveRange, ref cacheMoveRange);

    public Position[] IndirectAtkRange() => ToCells(indirectAtkRange, ref cacheIndirectAtkCache);

    /// <summary>For mounted archers: each cell that they can shoot at after a move, and the cell to move to.</summary>
    public Tuple<Position, Position>[] MoveIndirectAtkRange()
    {
        if (soldier.ID != SoldierKind.MountedArchers)
            return cacheMoveIndirectAtkRange;
        Resize(ref cacheMoveIndirectAtkRange, moveRange.Length * indirectAtkRange.Length);
        var next = 0;
        foreach (var cell in MoveRange())
            foreach (var offset in indirectAtkRange)
                cacheMoveIndirectAtkRange[next++] = new(cell.Shift(offset, owner), cell);
        return cacheMoveIndirectAtkRange;
    }

    public IEnumerable<Position> Range(Position[] offsets) => GetCellsAround(pos, offsets);

    public bool HasAbilityRange() => abilityRange is { Length: > 0 };
    public IEnumerable<Position> AbilityPosition(Position from) => GetCellsAround(from, abilityRange ?? []);
    public bool HasAbilityRangeFieldTarget() => abilityRangeFieldTarget is { Length: > 0 };
    public IEnumerable<Position> AbilityPositionFieldTarget(Position from) => GetCellsAround(from, abilityRangeFieldTarget ?? []);

    /// <summary>Everything in the unit's reach, possible now or not: an entry for each move, each shot, and each shot after a move.</summary>
    public QaUnitRange[] EnableRange()
    {
        var visibleUnits = data.BoardCard(owner);
        var moves = MoveRange();
        var shots = IndirectAtkRange();
        var movesAndShots = MoveIndirectAtkRange();
        Resize(ref unitRange, moves.Length + shots.Length + movesAndShots.Length);
        var next = 0;
        foreach (var cell in moves)
            SetMove(ref unitRange[next++], cell, visibleUnits);
        foreach (var cell in shots)
            SetShot(ref unitRange[next++], cell, visibleUnits);
        foreach (var (cell, from) in movesAndShots)
            SetMoveAndShot(ref unitRange[next++], cell, from, visibleUnits);
        MarkTaunts(visibleUnits);
        return unitRange;
    }

    /// <summary>Whether the unit would have to fight a visible enemy before it could shoot.</summary>
    public bool MustFightBefore(QaUnitRange shot) => shot.type == RANGE_TYPE.MOVE_INDIRECT_ATTACK && FindVisibleEnemyOnPath(shot.MovePos) != null;

    /// <summary>
    /// The first unit that this one would fight with that action, as far as it can see. A charge may meet others before its goal, and the far
    /// edge may send a unit back onto an enemy.
    /// </summary>
    public QaUnitParam? FindOpponent(QaUnitRange act) => act.type switch
    {
        RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK when Tokkan() && FindVisibleEnemyOnPath(act.Pos) is { } first => first,
        RANGE_TYPE.MOVE when !CanBreakThrough && IsFarEdge(act.Pos) => FindVisibleEnemyAt(act.Pos - ForwardStep),
        RANGE_TYPE.ATTACK or RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK => data.FindCard(act.Pos),
        _ => null,
    };

    void SetMove(ref QaUnitRange entry, Position cell, QaUnitParam[] visibleUnits)
    {
        entry.Reset();
        entry.Set(cell.x, cell.y, RANGE_TYPE.MOVE);
        var other = visibleUnits.Unit(cell.x, cell.y);
        if (other != null && other.owner != owner)
            entry.type = RANGE_TYPE.ATTACK;
        var isPossible = data.board.IsMovePosition(cell, owner)
            && other?.owner != owner
            && (other != null || !soldier.IsLeader() || !IsFarEdge(cell))
            && HasActionFor(entry.type)
            && IsPathClear(cell, visibleUnits);
        if (!isPossible)
            entry.status = RANGE_STATUS.DISABLE;
    }

    void SetShot(ref QaUnitRange entry, Position cell, QaUnitParam[] visibleUnits)
    {
        entry.Reset();
        entry.Set(cell.x, cell.y, RANGE_TYPE.INDIRECT);
        SetAim(ref entry, RANGE_TYPE.INDIRECT_ATTACK, visibleUnits);
    }

    void SetMoveAndShot(ref QaUnitRange entry, Position cell, Position from, QaUnitParam[] visibleUnits)
    {
        entry.Reset();
        entry.Set(cell.x, cell.y, from.x, from.y, RANGE_TYPE.MOVE_INDIRECT);
        SetAim(ref entry, RANGE_TYPE.MOVE_INDIRECT_ATTACK, visibleUnits);
        if (entry.status == RANGE_STATUS.DISABLE)
            return;
        // An enemy on the cell to move to doesn't prevent the action, since the unit would fight it first.
        var canReach = data.board.IsMovePosition(from, owner) && visibleUnits.Unit(from.x, from.y)?.owner != owner && IsPathClear(from, visibleUnits);
        if (!canReach || visibleUnits.Units(pos, cell).Any())
            entry.status = RANGE_STATUS.DISABLE;
    }

    void SetAim(ref QaUnitRange entry, RANGE_TYPE attack, QaUnitParam[] visibleUnits)
    {
        var other = visibleUnits.Unit(entry.x, entry.y);
        if (other != null && other.owner != owner)
            entry.type = attack;
        if (other?.owner == owner || !IsActiveAction() && owner == data.turnPlayer)
            entry.status = RANGE_STATUS.DISABLE;
    }

    // Attacks are also shown when it isn't the unit's turn, so that players see which cells an enemy threatens.
    bool HasActionFor(RANGE_TYPE type) =>
        actCnt > 0 || type == RANGE_TYPE.ATTACK && (atkCnt > 0 || owner != data.turnPlayer);

    bool IsPathClear(Position cell, QaUnitParam[] visibleUnits)
    {
        if (Math.Abs(cell.y - pos.y) < 2)
            return true;
        var isCharging = Tokkan();
        foreach (var unit in visibleUnits)
            if (unit.pos.IsInColumnBetween(pos, cell) && (unit.owner == owner || !isCharging))
                return false;
        foreach (var ground in data.board.BetweenBoard(pos, cell))
            if (!ground.IsMove(owner) || !isCharging && ground.IsEnemySaku(owner))
                return false;
        return true;
    }

    QaUnitParam? FindVisibleEnemyOnPath(Position cell)
    {
        QaUnitParam? first = null;
        foreach (var unit in data.BoardCard(owner))
            if (unit.owner != owner && (unit.pos == cell || unit.pos.IsInColumnBetween(pos, cell))
                && (first == null || unit.pos.IsInColumnBetween(pos, first.pos)))
                first = unit;
        return first;
    }

    QaUnitParam? FindVisibleEnemyAt(Position cell) => data.FindCard(cell) is { } other && other.owner != owner && !other.Hukuhei() ? other : null;

    void MarkTaunts(QaUnitParam[] visibleUnits)
    {
        var taunted = false;
        foreach (var unit in visibleUnits)
        {
            if (unit.owner == owner || !unit.Chohatsu())
                continue;
            foreach (ref var entry in unitRange.AsSpan())
            {
                if (entry.status != RANGE_STATUS.ENABLE || entry.Pos != unit.pos || MustFightBefore(entry))
                    continue;
                entry.view = RANGE_VIEW.TAUNT;
                taunted = true;
            }
        }
        if (!taunted)
            return;
        foreach (ref var entry in unitRange.AsSpan())
            if (entry.status == RANGE_STATUS.ENABLE && entry.view == RANGE_VIEW.NORMAL)
                entry.view = RANGE_VIEW.LOCK;
    }

    public bool IsFarEdge(Position cell) => owner switch
    {
        Actor.PLAYER => cell.y == 0,
        Actor.ENEMY => cell.y == data.board.boardSize.y - 1,
        _ => false,
    };

    Position[] ToCells(Position[] offsets, ref Position[] cells)
    {
        Resize(ref cells, offsets.Length);
        for (var i = 0; i < offsets.Length; i++)
            cells[i] = pos.Shift(offsets[i], owner);
        return cells;
    }

    IEnumerable<Position> GetCellsAround(Position from, Position[] offsets) =>
        offsets.Select(offset => from.Shift(offset, owner)).Distinct();

    void SetAbilityRanges()
    {
        abilityRange = abilities.FirstOrDefault(ability => ability.abilityPosition != null)?.abilityPosition;
        abilityRangeFieldTarget = abilities.FirstOrDefault(ability => ability.abilityPositionFieldTarget != null)?.abilityPositionFieldTarget;
    }

    // Gives a copy its own arrays, so that computing its ranges doesn't overwrite those of the live unit.
    void ClearRangeCache()
    {
        cacheMoveRange = cacheIndirectAtkCache = [];
        cacheMoveIndirectAtkRange = [];
        unitRange = [];
    }

    static void Resize<T>(ref T[] cache, int length)
    {
        if (cache.Length != length)
            cache = new T[length];
    }
}
