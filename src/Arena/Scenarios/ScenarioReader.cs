using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>Reads the text form of a scenario; the folder's README says how it is written.</summary>
sealed class ScenarioReader
{
    readonly Dictionary<string, Action<Line>> headings;

    // Reads the following indented lines.
    Action<Line>? readDetail;

    public ScenarioReader(string text, Func<DATAPOOL>? game)
    {
        headings = new()
        {
            ["card"] = line =>
            {
                var card = Definitions.AddCard(line);
                readDetail = detail => Definitions.AddCardDetail(card, detail);
            },
            ["cells"] = line => Definitions.AddCells(line),
            ["types"] = line => Definitions.AddSoldierFilter(line),
            ["states"] = line => Definitions.AddStateFilter(line),
            ["list"] = line => Definitions.AddCardList(line),
            ["ability"] = line => Definitions.AddAbility(line),
            ["effect"] = line => Definitions.AddEffect(line),
            ["board"] = line => Setup.Size = line.TakePair('x', "the size of the board"),
            ["stage"] = line => Setup.Stage = Definitions.GetStage(line.Take("the stage"), line),
            ["seed"] = line => Setup.Seed = line.TakeNumber("the seed"),
            ["player"] = line => ReadSide(line, Actor.PLAYER),
            ["enemy"] = line => ReadSide(line, Actor.ENEMY),
            ["ground"] = _ => readDetail = Setup.ReadGround,
        };
        foreach (var line in Line.ParseAll(text))
        {
            if (line.IsIndented)
                (readDetail ?? throw line.CreateError("this line belongs to nothing"))(line);
            else
                ReadHeading(line, game);
        }
    }

    public Definitions Definitions { get; private set; } = new(ProvingGround.Build());
    public ScenarioSetup Setup { get; } = new();
    public List<Step> Steps { get; } = [];

    void ReadHeading(Line line, Func<DATAPOOL>? game)
    {
        readDetail = null;
        var word = line.Take("a word");
        if (word == "game")
        {
            Definitions = new((game ?? throw line.CreateError("the game's cards are not at hand here"))());
        }
        else if (headings.TryGetValue(word, out var read))
        {
            read(line);
        }
        else
        {
            var step = Step.Read(word, line);
            Steps.Add(step);
            readDetail = detail => step.Expected.Add(string.Join(' ', detail.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
            return;
        }
        line.ExpectEnd();
    }

    void ReadSide(Line line, Actor side)
    {
        if (line.TryTake("points"))
            Setup.Points[(int)side] = line.TakeNumber("the points");
        readDetail = detail => Setup.ReadCard(detail, side, Definitions);
    }
}
