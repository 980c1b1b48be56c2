using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>Reads the text form of a scenario; the folder's README says how it is written.</summary>
sealed class ScenarioReader
{
    readonly Dictionary<string, Action<Line>> headings;

    // Reads the following indented lines.
    Action<Line>? details;

    public ScenarioReader(string text, Func<DATAPOOL>? game)
    {
        headings = new()
        {
            ["card"] = line =>
            {
                var card = Definitions.AddCard(line);
                details = detail => Definitions.AddTo(card, detail);
            },
            ["cells"] = line => Definitions.AddCells(line),
            ["types"] = line => Definitions.AddTypes(line),
            ["states"] = line => Definitions.AddStates(line),
            ["list"] = line => Definitions.AddList(line),
            ["ability"] = line => Definitions.AddAbility(line),
            ["effect"] = line => Definitions.AddEffect(line),
            ["board"] = line => Places.Size = line.TakePair('x', "the size of the board"),
            ["stage"] = line => Places.Stage = Definitions.Stage(line.Take("the stage"), line),
            ["seed"] = line => Places.Seed = line.TakeNumber("the seed"),
            ["player"] = line => ReadSide(line, Actor.PLAYER),
            ["enemy"] = line => ReadSide(line, Actor.ENEMY),
            ["ground"] = _ => details = Places.ReadGround,
        };
        foreach (var line in Line.AllOf(text))
        {
            if (line.IsIndented)
                (details ?? throw line.Fault("this line belongs to nothing"))(line);
            else
                ReadHeading(line, game);
        }
    }

    public Definitions Definitions { get; private set; } = new(ProvingGround.Build());
    public Places Places { get; } = new();
    public List<Step> Steps { get; } = [];

    void ReadHeading(Line line, Func<DATAPOOL>? game)
    {
        details = null;
        var word = line.Take("a word");
        if (word == "game")
        {
            Definitions = new((game ?? throw line.Fault("the game's cards are not at hand here"))());
        }
        else if (headings.TryGetValue(word, out var read))
        {
            read(line);
        }
        else
        {
            var step = Step.Read(word, line);
            Steps.Add(step);
            details = detail => step.Expected.Add(string.Join(' ', detail.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
            return;
        }
        line.ExpectEnd();
    }

    void ReadSide(Line line, Actor side)
    {
        if (line.Takes("points"))
            Places.Points[(int)side] = line.TakeNumber("the points");
        details = detail => Places.ReadCard(detail, side, Definitions);
    }
}
