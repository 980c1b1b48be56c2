using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk.Arena.Scenarios;

/// <summary>A card of the scenario: its place, strength and states.</summary>
sealed record PlacedCard(Card Card, Actor Side, UNIT_STATUS Zone, Position Cell)
{
    public (int Attack, int Health)? Stats { get; set; }
    public bool IsTired { get; set; }
    public List<(int Id, int Value, int Turns)> States { get; } = [];
}

/// <summary>An object on a cell. The side is NONE for objects that belong to the board.</summary>
sealed record Ground(int Id, Position Cell, Actor Side, int Turns, int Durability);

/// <summary>The cards and objects with which the scenario begins.</summary>
sealed class ScenarioSetup
{
    const int Permanent = 99;

    static readonly Dictionary<string, UNIT_STATUS> Zones = new()
    {
        ["hand"] = UNIT_STATUS.HAND, ["deck"] = UNIT_STATUS.DECK, ["trash"] = UNIT_STATUS.DESTROY,
    };

    public (int Width, int Height) Size { get; set; } = (5, 6);
    public staticdata.Stage Stage { get; set; } = new() { weather = Situation.BattlefieldId };
    public int Seed { get; set; }
    public int?[] Points { get; } = [null, null];
    public List<PlacedCard> Cards { get; } = [];
    public List<Ground> Grounds { get; } = [];

    /// <summary><c>CARD PLACE [ATTACK/HEALTH] [tired] [STATE[=VALUE][*TURNS]…]</c></summary>
    public void ReadCard(Line line, Actor side, Definitions definitions)
    {
        var card = definitions.GetCard(line.Take("the card"), line);
        var place = line.Take("the place");
        var cell = CellName.Parse(place);
        if (cell == null && !Zones.ContainsKey(place))
            throw line.CreateError($"'{place}' is not a place; say a cell, hand, deck or trash");
        var placed = new PlacedCard(card, side, cell == null ? Zones[place] : UNIT_STATUS.FIELD, cell ?? new(-1, -1));
        while (!line.IsAtEnd)
        {
            var word = line.Take("a word");
            if (word == "tired")
                placed.IsTired = true;
            else if (word.Split('/') is [var attack, var health] && Line.ParseNumber(attack) is { } atk && Line.ParseNumber(health) is { } hp)
                placed.Stats = (atk, hp);
            else
                placed.States.Add(ReadState(word, line));
        }
        Cards.Add(placed);
    }

    /// <summary><c>OBJECT CELL [player|enemy] [for TURNS] [holds DURABILITY]</c></summary>
    public void ReadGround(Line line)
    {
        var id = line.TakeNumber("the BoardObject");
        var cellName = line.Take("the cell");
        var cell = CellName.Parse(cellName) ?? throw line.CreateError($"'{cellName}' is not a cell");
        var side = line.TryTake("player") ? Actor.PLAYER : line.TryTake("enemy") ? Actor.ENEMY : Actor.NONE;
        var turns = line.TryTake("for") ? line.TakeNumber("the turns") : Permanent;
        Grounds.Add(new(id, cell, side, turns, line.TryTake("holds") ? line.TakeNumber("the durability") : Permanent));
        line.ExpectEnd();
    }

    static (int, int, int) ReadState(string word, Line line)
    {
        var parts = word.Split('*');
        var (name, value) = parts[0].Split('=') is [var before, var after] ? (before, Line.ParseNumber(after)) : (parts[0], 0);
        var turns = parts.Length == 2 ? Line.ParseNumber(parts[1]) : Permanent;
        if (Vocabulary.ParseState(name) is { } id && value is { } number && turns is { } duration)
            return (id, number, duration);
        throw line.CreateError($"'{word}' is not a state");
    }
}
