namespace QaGameLib.BattleCore;

/// <summary>How a block finds its targets, by the numbers in the master data's <c>AbilityTarget.target</c>.</summary>
static class TargetRule
{
    public const int ChosenEnemyUnit = 8, ChosenOwnUnit = 9, AnyChosenUnit = 52;

    // Filters from this number on exclude the user.
    const int FirstFilterWithoutUser = 101;
    const int FirstStateFilter = 2;

    /// <summary>An unknown rule would select every card of the battle.</summary>
    public static bool IsKnown(int rule) =>
        rule is >= 1 and <= 22 or 50 or 52 or 99 or 101 or 103 or >= 201 and <= 204 or >= 211 and <= 214 || IsOnFormation(rule);

    /// <summary>Whether the player chooses the targets when playing the card.</summary>
    public static bool IsChosen(int rule) => IsChosenUnit(rule) || rule is > 200 and < 300;

    public static bool IsChosenUnit(int rule) => rule is ChosenEnemyUnit or ChosenOwnUnit or AnyChosenUnit;

    public static bool IsOnFormation(int rule) => rule is >= 1000 and <= 1002;

    public static bool IsRandom(int rule) => rule is >= 14 and <= 17 or 20 or 21;

    public static bool IsAroundUser(int rule) => rule is 99 or 101 or 103;

    public static bool IsInDeckOrTrash(int rule) => rule is >= 10 and <= 13 or 16 or 17;

    public static bool IsOnBoard(int rule) => !IsInDeckOrTrash(rule) && rule is not (>= 18 and <= 21);

    /// <summary>Whether the targets can include a leader, unless a filter excludes leaders.</summary>
    public static bool CanReachLeader(int rule) =>
        IsOnBoard(rule) && rule is not (1 or 4 or 5 or 14 or 15 or 201 or 211 or 1001);

    /// <summary>Whether the rule's pattern is placed around chosen cells instead of the user.</summary>
    public static bool IsAroundChosenCells(int rule) => rule > 200;

    public static QaUnitParam[] Select(QaAbilityEffects block)
    {
        var rule = block.targetdata;
        var user = block.user;
        var data = block.manager.data;
        QaUnitParam[] targets = [.. Candidates(block).OfType<QaUnitParam>().Where(IsAllowed)];
        if (IsRandom(rule.target) && targets.Length > rule.opt_num)
            targets = data.Shuffle(targets)[..Math.Max(0, rule.opt_num)];
        if (rule.state >= FirstStateFilter)
        {
            var excluded = block.master.StateFilter(rule.state);
            targets = Array.FindAll(targets, unit => !excluded.Any(unit.states.Has));
        }
        // Sorted from the opponent's edge toward home, so that both players' engines use the same order.
        var direction = user.owner == Actor.PLAYER ? 1 : -1;
        return targets.Length < 2 ? targets
            : [.. targets.OrderBy(unit => direction * unit.pos.y).ThenBy(unit => direction * unit.pos.x)];

        bool IsAllowed(QaUnitParam unit) => !unit.IsSpell()
            && (rule.stype < 1 || block.master.IsInSoldierFilter(rule.stype, unit.soldier.ID))
            && (rule.stype < FirstFilterWithoutUser || unit != user);
    }

    static IEnumerable<QaUnitParam?> Candidates(QaAbilityEffects block)
    {
        var data = block.manager.data;
        var user = block.user;
        var own = data.players[user.owner];
        var other = data.players[user.owner.Reverse()];
        return block.targetdata.target switch
        {
            // A user that died or returned to the deck since the ability began is no longer a target.
            1 => user.status is UNIT_STATUS.DECK or UNIT_STATUS.DESTROY ? [] : [user],
            2 => [other.leader],
            3 => [own.leader],
            4 or 14 => WithoutLeader(other.board),
            5 or 15 => WithoutLeader(own.board),
            6 => other.board,
            7 => own.board,
            ChosenEnemyUnit or ChosenOwnUnit or AnyChosenUnit =>
                block.selectUIDs.Select(uid => Array.Find(data.field, unit => unit.uid == uid)),
            10 or 16 => GetDeckCards(other),
            11 or 17 => GetDeckCards(own),
            12 => other.trash.Where(card => card != user),
            13 => own.trash.Where(card => card != user),
            18 or 20 => other.hand,
            // The card being played is still in the hand, but doesn't count.
            19 or 21 => own.hand.Where(card => card != user),
            // A unit that has died or left the board is not a target.
            22 => [Array.Find(data.field, unit => unit.uid == user.attackTargetUid)],
            50 => data.field,
            99 => FindUnits(GetPatternCells(block.abiBase.fromPos), data.field),
            101 => FindUnits(GetPatternCells(block.abiBase.fromPos), own.board),
            103 => FindUnits(GetPatternCells(block.abiBase.fromPos), other.board),
            201 or 211 => [],
            202 or 212 => FindUnits(GetChosenArea(), data.field),
            203 or 213 => FindUnits(GetChosenArea(), own.board),
            204 or 214 => FindUnits(GetChosenArea(), other.board),
            1000 when block.targetPosition != null => FindUnits(block.targetPosition, own.board),
            1001 when block.targetPosition != null => FindUnits(block.targetPosition, [.. WithoutLeader(own.board)]),
            1002 when block.targetPosition != null => FindUnits(block.targetPosition.Take(1), own.board),
            _ => data.allCards,
        };

        IEnumerable<Position> GetPatternCells(Position cell) =>
            data.board.GetPatternCells(cell, block.master.Pattern(block.targetdata.posID), user.owner);

        IEnumerable<Position> GetChosenArea() =>
            block.targetPosition == null ? []
            : block.abilityPositionFieldTarget == null ? block.targetPosition
            : block.targetPosition.SelectMany(GetPatternCells).Distinct();

        IEnumerable<QaUnitParam?> FindUnits(IEnumerable<Position> cells, QaUnitParam[] units) =>
            cells.Select(cell => units.Unit(cell.x, cell.y));

        // Not in deck order, or the player would learn it.
        IEnumerable<QaUnitParam> GetDeckCards(QaPlayer side) => side.cardList.Where(card => card.status == UNIT_STATUS.DECK);
    }

    static IEnumerable<QaUnitParam> WithoutLeader(QaUnitParam[] units) => units.Where(unit => unit.role != UNIT_ROLE.LEADER);
}
