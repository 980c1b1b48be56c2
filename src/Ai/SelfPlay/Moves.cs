namespace QaGameAI;

/// <summary>One action of a player, other than ending the turn.</summary>
/// <param name="Deed">What it achieves: a card played, a blow, a ride through the line. Empty for a step that only changes the cell.</param>
public readonly record struct Move(OpBase Operation, string Deed);

/// <summary>Lists everything that the player can do in a position.</summary>
public static class Moves
{
    public static IEnumerable<Move> Of(QaGameManager battle)
    {
        var player = battle.data.currentPlayer;
        return
        [
            .. player.hand.Where(card => card.CheckUseCard() == UseCheck.Playable).SelectMany(card => Plays(card, player)),
            .. player.board.Where(unit => unit.IsActiveAction()).SelectMany(unit => Actions(unit, battle.data)),
            .. player.ActiveFormations().Select(formation => new Move(new OpFormation(formation.uid, formation.fid, formation.id), $"{Name(formation.card)} calls {formation.Formation()?.name}")),
        ];
    }

    static IEnumerable<Move> Plays(QaUnitParam card, QaPlayer player) =>
        from cell in card.IsSpell() ? [Position.Default] : player.PutSpaces()
        from choice in Choices(card)
        select new Move(new OpUseCard(card.uid, cell, choice.Targets), $"{Name(card)}{choice.Names}");

    static IEnumerable<(AbilityTargets? Targets, string Names)> Choices(QaUnitParam card)
    {
        if (card.SelectAbilities().FirstOrDefault() is not { } ability)
            return [(null, "")];
        if (ability.MassTargets() is { Length: > 0 } cells)
            return Some(cells, ability.SelectNum()).Select(some => ((AbilityTargets?)new AbilityTargets(ability.sd.ID, [.. some.Select(cell => cell.pos)]), ""));
        return Some(ability.Targets(), ability.SelectNum()).Select(some =>
            ((AbilityTargets?)new AbilityTargets(ability.sd.ID, [.. some.Select(unit => (short)unit.uid)]), some is [] ? "" : $" for {string.Join(" and ", some.Select(Name))}"));
    }

    /// <summary>All ways to choose that many items, or all items if there are fewer.</summary>
    static IEnumerable<T[]> Some<T>(T[] items, int count) => count == 0 || items is [] ? [[]]
        : items.Index().Where(item => items.Length - item.Index >= Math.Min(count, items.Length))
            .SelectMany(item => Some(items[(item.Index + 1)..], Math.Min(count, items.Length) - 1).Select(rest => (T[])[item.Item, .. rest]));

    static IEnumerable<Move> Actions(QaUnitParam unit, ManageData data)
    {
        foreach (var reach in unit.EnableRange().ToArray())
        {
            if (reach.status != RANGE_STATUS.ENABLE || reach.view == RANGE_VIEW.LOCK)
                continue;
            var target = data.FindCard(reach.Pos);
            var operation = reach.type switch
            {
                RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK => new OpMove(unit.uid, reach.x, reach.y),
                RANGE_TYPE.INDIRECT_ATTACK => new OpIndirectAttack(unit.uid, target!.uid, null),
                RANGE_TYPE.MOVE_INDIRECT_ATTACK => new OpIndirectAttack(unit.uid, target!.uid, reach.MovePos),
                _ => (OpBase?)null,
            };
            if (operation is not null)
                yield return new(operation, Deed(unit, reach, target));
        }
    }

    static string Deed(QaUnitParam unit, QaUnitRange reach, QaUnitParam? target) => reach.type switch
    {
        RANGE_TYPE.MOVE => reach.y == 0 && unit.soldier.bounce_damage > 0 ? $"{Name(unit)} through" : "",
        RANGE_TYPE.ATTACK => $"{Name(unit)} > {Name(target!)}",
        _ => $"{Name(unit)} shoot {Name(target!)}",
    };

    static string Name(QaUnitParam card) => card.sdata.name;
}
