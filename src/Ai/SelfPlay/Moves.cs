namespace QaGameAI;

/// <summary>One action of a player, other than ending the turn.</summary>
/// <param name="Description">What it achieves: a card played, a blow, a ride through the line. Empty for a step that only changes the cell.</param>
public readonly record struct Move(OpBase Operation, string Description);

/// <summary>Lists everything that the player can do in a position.</summary>
public static class Moves
{
    public static IEnumerable<Move> GetAll(QaGameManager battle)
    {
        var player = battle.data.currentPlayer;
        return
        [
            .. player.hand.Where(card => card.CheckUseCard() == Playability.Playable).SelectMany(card => GetPlays(card, player)),
            .. player.board.Where(unit => unit.IsActiveAction()).SelectMany(unit => GetActions(unit, battle.data)),
            .. player.ActiveFormations().Select(formation => new Move(new OpFormation(formation.uid, formation.fid, formation.id), $"{Name(formation.card)} calls {formation.Formation()?.name}")),
        ];
    }

    static IEnumerable<Move> GetPlays(QaUnitParam card, QaPlayer player) =>
        from cell in card.IsSpell() ? [Position.Default] : player.PutSpaces()
        from choice in GetTargetChoices(card)
        select new Move(new OpUseCard(card.uid, cell, choice.Targets), $"{Name(card)}{choice.Names}");

    static IEnumerable<(AbilityTargets? Targets, string Names)> GetTargetChoices(QaUnitParam card)
    {
        if (card.SelectAbilities().FirstOrDefault() is not { } ability)
            return [(null, "")];
        if (ability.MassTargets() is { Length: > 0 } cells)
            return GetCombinations(cells, ability.SelectNum()).Select(targets => ((AbilityTargets?)new AbilityTargets(ability.sd.ID, [.. targets.Select(cell => cell.pos)]), ""));
        return GetCombinations(ability.Targets(), ability.SelectNum()).Select(targets =>
            ((AbilityTargets?)new AbilityTargets(ability.sd.ID, [.. targets.Select(unit => (short)unit.uid)]), targets is [] ? "" : $" for {string.Join(" and ", targets.Select(Name))}"));
    }

    /// <summary>All ways to choose that many items, or all items if there are fewer.</summary>
    static IEnumerable<T[]> GetCombinations<T>(T[] items, int count) => count == 0 || items is [] ? [[]]
        : items.Index().Where(item => items.Length - item.Index >= Math.Min(count, items.Length))
            .SelectMany(item => GetCombinations(items[(item.Index + 1)..], Math.Min(count, items.Length) - 1).Select(rest => (T[])[item.Item, .. rest]));

    static IEnumerable<Move> GetActions(QaUnitParam unit, ManageData data)
    {
        foreach (var action in unit.EnableRange().ToArray())
        {
            if (action.status != RANGE_STATUS.ENABLE || action.view == RANGE_VIEW.LOCK)
                continue;
            var target = data.FindCard(action.Pos);
            var operation = action.type switch
            {
                RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK => new OpMove(unit.uid, action.x, action.y),
                RANGE_TYPE.INDIRECT_ATTACK => new OpIndirectAttack(unit.uid, target!.uid, null),
                RANGE_TYPE.MOVE_INDIRECT_ATTACK => new OpIndirectAttack(unit.uid, target!.uid, action.MovePos),
                _ => (OpBase?)null,
            };
            if (operation is not null)
                yield return new(operation, Describe(unit, action, target));
        }
    }

    static string Describe(QaUnitParam unit, QaUnitRange action, QaUnitParam? target) => action.type switch
    {
        RANGE_TYPE.MOVE => action.y == 0 && unit.soldier.bounce_damage > 0 ? $"{Name(unit)} through" : "",
        RANGE_TYPE.ATTACK => $"{Name(unit)} > {Name(target!)}",
        _ => $"{Name(unit)} shoot {Name(target!)}",
    };

    static string Name(QaUnitParam card) => card.sdata.name;
}
