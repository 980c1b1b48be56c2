using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk.Arena.Scenarios;

/// <summary>Master data plus what a scenario defines: cards, effects, patterns and filters, which refer to one another by name.</summary>
sealed class Definitions
{
    const int FirstId = 5_000_000;

    // Filters from 101 on exclude the unit that uses them.
    const int FirstFilter = 2, FirstFilterWithoutUser = 101;

    readonly Dictionary<string, int> names = [];
    int lastId = FirstId;

    public Definitions(DATAPOOL source)
    {
        // The original tables are shared; only this copy gets the new rows.
        foreach (var table in typeof(DATAPOOL).GetFields())
            table.SetValue(Pool, table.GetValue(source));
    }

    public DATAPOOL Pool { get; } = new();

    public Card GetCard(string name, Line line) =>
        Array.Find(Pool.sd_Card, card => card.name == name) ?? throw line.CreateError($"there is no card '{name}'");

    public staticdata.Stage GetStage(string name, Line line) =>
        Array.Find(Pool.sd_Stage, stage => stage.name == name) ?? throw line.CreateError($"there is no stage '{name}'");

    /// <summary><c>card NAME TYPE ATTACK/HEALTH [cost N] [group N]</c></summary>
    public Card AddCard(Line line)
    {
        var card = new Card { ID = ++lastId, name = line.Take("the card's name"), type = 1, deck_limit = 3 };
        var type = line.Take("the soldier type");
        card.attribute = Vocabulary.ParseSoldier(type) ?? throw line.CreateError($"there is no soldier type '{type}'");
        if (!SoldierKind.IsTreasure(card.attribute))
            (card.atk, card.hp) = line.TakePair('/', "attack and health");
        card.cost = line.TryTake("cost") ? line.TakeNumber("the cost") : 0;
        card.same_unit = line.TryTake("group") ? line.TakeNumber("the group") : 0;
        Pool.sd_Card = [.. Pool.sd_Card, card];
        return card;
    }

    /// <summary>Adds an ability, another link of the last one, or a formation.</summary>
    public void AddCardDetail(Card card, Line line)
    {
        if (line.TryTake("then"))
        {
            var link = ReadAbility(line, 0);
            var last = Pool.sd_Ability[^2];
            last.next = link.ID;
        }
        else if (line.TryTake("instead"))
        {
            // A whole chain is replaced at its first link, the only one with a trigger.
            var first = Pool.sd_Ability.Last(ability => ability.trigger != 0);
            first.renkan = ReadAbility(line, first.trigger).ID;
        }
        else if (line.TryTake("formation"))
        {
            card.formation = [.. card.formation, ReadFormation(line).ID];
        }
        else
        {
            card.ability = [.. card.ability, ReadAbility(line).ID];
        }
        line.ExpectEnd();
    }

    /// <summary><c>ability NAME TRIGGER RULE …</c>: an ability that no card has yet.</summary>
    public void AddAbility(Line line) => names.Add(line.Take("the ability's name"), ReadAbility(line).ID);

    /// <summary><c>effect NAME KIND VALUE…</c></summary>
    public void AddEffect(Line line) => names.Add(line.Take("the effect's name"), ReadEffect(line, ++lastId).ID);

    /// <summary><c>cells NAME X,Y…</c></summary>
    public void AddCells(Line line) => names.Add(line.Take("the pattern's name"), ReadPattern(line));

    /// <summary><c>types NAME TYPE…</c></summary>
    public void AddSoldierFilter(Line line) => names.Add(line.Take("the filter's name"), ReadSoldierFilter(line, FirstFilter));

    /// <summary><c>states NAME STATE…</c></summary>
    public void AddStateFilter(Line line) => names.Add(line.Take("the filter's name"), ReadStateFilter(line));

    /// <summary><c>list NAME CARD…</c></summary>
    public void AddCardList(Line line)
    {
        names.Add(line.Take("the list's name"), ++lastId);
        Pool.sd_SummonData = [.. Pool.sd_SummonData, new() { ID = lastId, card = [.. line.TakeWhile(ParseValue)] }];
    }

    Ability ReadAbility(Line line)
    {
        var name = line.Take("the trigger");
        return Enum.TryParse<TriggerType>(name, out var trigger) ? ReadAbility(line, (int)trigger) : throw line.CreateError($"there is no trigger {name}");
    }

    // RULE [take N] [cells X,Y…] [types T…] [others T…] [without STATE…] [chance N] [if KIND VALUE…] [sealed STATE…]: KIND VALUE…; …
    Ability ReadAbility(Line line, int trigger)
    {
        var ability = new Ability { ID = ++lastId, next = lastId, trigger = trigger, per = 10000 };
        var rule = new AbilityTarget { ID = lastId, target = line.TakeNumber("the target rule"), opt_num = 1 };
        ability.target_id = rule.ID;
        while (!line.TryTake(":"))
        {
            switch (line.Take("':' and the effects"))
            {
                case "take": rule.opt_num = line.TakeNumber("how many targets it takes"); break;
                case "cells": rule.posID = ReadPattern(line); break;
                case "types": rule.stype = ReadSoldierFilter(line, FirstFilter); break;
                case "others": rule.stype = ReadSoldierFilter(line, FirstFilterWithoutUser); break;
                case "without": rule.state = ReadStateFilter(line); break;
                case "chance": ability.per = line.TakeNumber("the chance"); break;
                case "if": ability.awake = new() { id = line.TakeNumber("the kind of condition"), value = [.. line.TakeWhile(ParseValue)] }; break;
                case "sealed": ability.seal = [.. line.TakeWhile(Vocabulary.ParseState)]; break;
                case var word: throw line.CreateError($"'{word}' means nothing here");
            }
        }
        ability.effects = ReadEffects(line, ability.ID);
        Pool.sd_AbilityTarget = [.. Pool.sd_AbilityTarget, rule];
        Pool.sd_Ability = [.. Pool.sd_Ability, ability];
        return ability;
    }

    // X,Y… RULE: KIND VALUE…; …
    Formation ReadFormation(Line line)
    {
        var formation = new Formation { ID = ++lastId, next = lastId, fposID = lastId, target_id = lastId };
        Pool.sd_FormationPos = [.. Pool.sd_FormationPos, new()
        {
            ID = lastId, fposID = lastId, pos = [.. line.TakeWhile(ParseOffset).Select(cell => new FormationPos_pos { x = cell.x, y = cell.y })],
        }];
        Pool.sd_AbilityTarget = [.. Pool.sd_AbilityTarget, new() { ID = lastId, target = line.TakeNumber("the target rule") }];
        line.Expect(":");
        formation.effects = ReadEffects(line, formation.ID);
        Pool.sd_Formation = [.. Pool.sd_Formation, formation];
        return formation;
    }

    // The first effect has the same id as the ability, which a choice among cards requires.
    int[] ReadEffects(Line line, int firstId)
    {
        var ids = new List<int>();
        do
            ids.Add(ReadEffect(line, ids.Count == 0 ? firstId : ++lastId).ID);
        while (line.TryTake(";"));
        return [.. ids];
    }

    AbilityEffect ReadEffect(Line line, int id)
    {
        var effect = new AbilityEffect { ID = id, effect = line.TakeNumber("the kind of effect"), value = [.. line.TakeWhile(ParseValue)] };
        Pool.sd_AbilityEffect = [.. Pool.sd_AbilityEffect, effect];
        return effect;
    }

    int ReadPattern(Line line)
    {
        var pattern = new AbilityPos { ID = ++lastId, pos = [.. line.TakeWhile(ParseOffset).Select(cell => new AbilityPos_pos { x = cell.x, y = cell.y })] };
        Pool.sd_AbilityPos = [.. Pool.sd_AbilityPos, pattern];
        return pattern.ID;
    }

    int ReadSoldierFilter(Line line, int firstId)
    {
        var id = firstId;
        while (Array.Exists(Pool.sd_SoldierFilter, filter => filter.ID == id))
            id++;
        Pool.sd_SoldierFilter = [.. Pool.sd_SoldierFilter, new() { ID = id, sol = [.. line.TakeWhile(Vocabulary.ParseSoldier)] }];
        return id;
    }

    int ReadStateFilter(Line line)
    {
        Pool.sd_StateFilter = [.. Pool.sd_StateFilter, new() { ID = ++lastId, st = [.. line.TakeWhile(Vocabulary.ParseState)] }];
        return lastId;
    }

    int? ParseValue(string word) =>
        names.TryGetValue(word, out var id) ? id
        : Vocabulary.ParseState(word) ?? Vocabulary.ParseSoldier(word) ?? Array.Find(Pool.sd_Card, card => card.name == word)?.ID;

    static Position? ParseOffset(string word) =>
        word.Split(',') is [var x, var y] && Line.ParseNumber(x) is { } column && Line.ParseNumber(y) is { } row ? new(column, row) : null;
}
