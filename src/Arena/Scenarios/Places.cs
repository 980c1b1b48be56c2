using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk.Arena.Scenarios;

/// <summary>A card of the scenario: its place, strength and states.</summary>
sealed record Placed(Card Card, Actor Side, UNIT_STATUS Zone, Position Cell)
{
    public (int Attack, int Health)? Strength { get; set; }
    public bool IsTired { get; set; }
    public List<(int Id, int Value, int Turns)> States { get; } = [];
}

/// <summary>An object on a cell. The side is NONE for objects that belong to the board.</summary>
sealed record Ground(int Id, Position Cell, Actor Side, int Turns, int Durability);

/// <summary>The cards and objects with which the scenario begins.</summary>
sealed class Places
{
    const int ForGood = 99;

    static readonly Dictionary<string, UNIT_STATUS> Zones = new()
    {
        ["hand"] = UNIT_STATUS.HAND, ["deck"] = UNIT_STATUS.DECK, ["trash"] = UNIT_STATUS.DESTROY,
    };

    public (int Width, int Height) Size { get; set; } = (5, 6);
    public staticdata.Stage Stage { get; set; } = new() { weather = Situation.Own };
    public int Seed { get; set; }
    public int?[] Points { get; } = [null, null];
    public List<Placed> Cards { get; } = [];
    public List<Ground> Grounds { get; } = [];

    /// <summary><c>CARD PLACE [ATTACK/HEALTH] [tired] [STATE[=VALUE][*TURNS]…]</c></summary>
    public void ReadCard(Line line, Actor side, Definitions definitions)
    {
        var card = definitions.Card(line.Take("the card"), line);
        var place = line.Take("the place");
        var cell = CellName.Parse(place);
        if (cell == null && !Zones.ContainsKey(place))
            throw line.Fault($"'{place}' is not a place; say a cell, hand, deck or trash");
        var placed = new Placed(card, side, cell == null ? Zones[place] : UNIT_STATUS.FIELD, cell ?? new(-1, -1));
        while (!line.IsAtEnd)
        {
            var word = line.Take("a word");
            if (word == "tired")
                placed.IsTired = true;
            else if (word.Split('/') is [var attack, var health] && Line.NumberIn(attack) is { } atk && Line.NumberIn(health) is { } hp)
                placed.Strength = (atk, hp);
            else
                placed.States.Add(ReadState(word, line));
        }
        Cards.Add(placed);
    }

    /// <summary><c>OBJECT CELL [player|enemy] [for TURNS] [holds DURABILITY]</c></summary>
    public void ReadGround(Line line)
    {
        var id = line.TakeNumber("the BoardObject");
        var place = line.Take("the cell");
        var cell = CellName.Parse(place) ?? throw line.Fault($"'{place}' is not a cell");
        var side = line.Takes("player") ? Actor.PLAYER : line.Takes("enemy") ? Actor.ENEMY : Actor.NONE;
        var turns = line.Takes("for") ? line.TakeNumber("the turns") : ForGood;
        Grounds.Add(new(id, cell, side, turns, line.Takes("holds") ? line.TakeNumber("the durability") : ForGood));
        line.ExpectEnd();
    }

    static (int, int, int) ReadState(string word, Line line)
    {
        var parts = word.Split('*');
        var (name, value) = parts[0].Split('=') is [var before, var after] ? (before, Line.NumberIn(after)) : (parts[0], 0);
        var turns = parts.Length == 2 ? Line.NumberIn(parts[1]) : ForGood;
        if (Vocabulary.State(name) is { } id && value is { } number && turns is { } duration)
            return (id, number, duration);
        throw line.Fault($"'{word}' is not a state");
    }
}
