namespace Morvesk.Rules.Tests;

/// <summary>Makes any operation that the rules allow, by chance.</summary>
sealed class RandomPlayer(QaGameManager battle, int seed)
{
    readonly Random random = new(seed);

    ManageData Data => battle.data;

    /// <summary>One of the operations that the side to move has now, the end of the turn among them. An open choice is answered first.</summary>
    public OpBase Choose()
    {
        var side = Data.currentPlayer;
        if (Data.openChoice is { } choice)
            return Answer(choice);
        var options = Plays(side).Concat(Actions(side)).Concat(Formations(side)).ToArray();
        return options.Length == 0 || random.Next(8) == 0 ? new OpTurnEnd(side.uid) : options[random.Next(options.Length)];
    }

    public OpMarigan Exchange(QaPlayer side) =>
        new(side.hand.Where(_ => random.Next(2) == 0).Select(card => card.uid), side.uid);

    IEnumerable<OpBase> Plays(QaPlayer side)
    {
        foreach (var card in side.hand.Where(card => card.CheckUseCard() == Playability.Playable))
        {
            if (card.IsSpell())
                yield return new OpUseCard(card.uid, null, ChooseTargets(card));
            else if (side.PutSpaces() is { Length: > 0 } cells)
                yield return new OpUseCard(card.uid, cells[random.Next(cells.Length)], ChooseTargets(card));
        }
    }

    static IEnumerable<OpBase> Actions(QaPlayer side)
    {
        foreach (var unit in side.board)
        {
            foreach (var entry in unit.EnableRange().ToArray())
            {
                if (entry.status == RANGE_STATUS.DISABLE || entry.view == RANGE_VIEW.LOCK)
                    continue;
                if (entry.type is RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK)
                    yield return new OpMove(unit.uid, entry.x, entry.y);
                else if (entry.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK)
                    yield return new OpIndirectAttack(unit.uid, side.manager.data.BoardCard(side.actor).Unit(entry.x, entry.y)!.uid, entry.MovePos);
            }
        }
    }

    static IEnumerable<OpBase> Formations(QaPlayer side) =>
        side.ActiveFormations().Select(placement => new OpFormation(placement.uid, placement.fid, placement.id));

    AbilityTargets? ChooseTargets(QaUnitParam card)
    {
        if (card.abilities.FirstOrDefault(ability => ability.IsSelect()) is not { } ability)
            return null;
        short[] units = [.. ability.Targets().Select(unit => (short)unit.uid)];
        if (units.Length > 0)
            return new(ability.sd.ID, PickSome(units, ability.SelectNum()));
        return new(ability.sd.ID, PickSome([.. ability.MassTargets().Select(cell => cell.pos)], ability.SelectNum()));
    }

    OpTargetSelect Answer(Senbatsu choice)
    {
        short[] candidates = [.. Data.allCards.Where(card => card.status == UNIT_STATUS.SELECT).Select(card => (short)card.uid)];
        return new(new(((QaAbility)choice.abiBase).sd.ID, PickSome(candidates, candidates.Length)));
    }

    T[] PickSome<T>(T[] candidates, int max)
    {
        random.Shuffle(candidates);
        return candidates[..random.Next(Math.Min(max, candidates.Length) + 1)];
    }
}
