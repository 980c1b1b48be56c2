using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>Converts a line into the operation that a player would send.</summary>
static class OperationReader
{
    static readonly Dictionary<string, Func<Line, Func<Situation, OpBase>>> Verbs = new()
    {
        ["play"] = Play,
        ["move"] = Move,
        ["shoot"] = Shoot,
        ["form"] = Form,
        ["choose"] = Choose,
        ["end"] = End,
    };

    public static Func<Situation, OpBase> Read(string verb, Line line)
    {
        if (!Verbs.TryGetValue(verb, out var read))
            throw line.CreateError($"'{verb}' means nothing here");
        var createOperation = read(line);
        line.ExpectEnd();
        return createOperation;
    }

    // play CARD [CELL] [on TARGET…]
    static Func<Situation, OpBase> Play(Line line)
    {
        var card = line.Take("the card");
        Position? cell = line.IsAtEnd || line.TryTake("on") ? null : ReadCell(line);
        if (cell != null)
            line.TryTake("on");
        var targets = line.TakeRest();
        return situation =>
        {
            var unit = situation.FindCardToPlay(card);
            return new OpUseCard(unit.uid, cell, targets.Length == 0 ? null : ResolveTargets(situation, unit, targets));
        };
    }

    // move UNIT CELL
    static Func<Situation, OpBase> Move(Line line)
    {
        var unit = line.Take("the unit");
        var cell = ReadCell(line);
        return situation => new OpMove(situation.Find(unit).uid, cell.x, cell.y);
    }

    // shoot UNIT TARGET [from CELL]
    static Func<Situation, OpBase> Shoot(Line line)
    {
        var unit = line.Take("the unit");
        var target = line.Take("the target");
        Position? cell = line.TryTake("from") ? ReadCell(line) : null;
        return situation => new OpIndirectAttack(situation.Find(unit).uid, situation.Find(target).uid, cell);
    }

    // form UNIT
    static Func<Situation, OpBase> Form(Line line)
    {
        var name = line.Take("the unit");
        return situation =>
        {
            var unit = situation.Find(name);
            var formation = unit.formations.FirstOrDefault(formation => formation.level == unit.formationLevel)
                ?? throw new FormatException($"{name} has no formation left");
            return new OpFormation(unit.uid, formation.sdata.ID, formation.coordinates[0].id);
        };
    }

    // choose CARD…
    static Func<Situation, OpBase> Choose(Line line)
    {
        var cards = line.TakeRest();
        return situation => new OpTargetSelect(new(
            situation.Battle.data.openChoice?.effect.ID ?? 0,
            [.. cards.Select(card => (short)situation.Find(card).uid)]));
    }

    // end turn
    static Func<Situation, OpBase> End(Line line)
    {
        line.Expect("turn");
        return situation => new OpTurnEnd(situation.Battle.data.currentPlayer.uid);
    }

    /// <summary>Targets cells if the ability asks for cells, otherwise the units on them.</summary>
    static AbilityTargets ResolveTargets(Situation situation, QaUnitParam card, string[] targets)
    {
        var ability = card.abilities.FirstOrDefault(ability => ability.IsSelect()) ?? throw new FormatException($"{card.sdata.name} asks for no targets");
        return ability.effects[0].targetdata.target > 200
            ? new(ability.sd.ID, [.. targets.Select(word => CellName.Parse(word) ?? throw new FormatException($"'{word}' is not a cell"))])
            : new(ability.sd.ID, [.. targets.Select(word => (short)situation.Find(word).uid)]);
    }

    static Position ReadCell(Line line)
    {
        var word = line.Take("the cell");
        return CellName.Parse(word) ?? throw line.CreateError($"'{word}' is not a cell");
    }
}
