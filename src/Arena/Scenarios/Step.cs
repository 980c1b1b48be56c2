using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>One step of a scenario, and the records that it must produce.</summary>
sealed class Step(Line line, Func<Situation, string[]> play)
{
    const string Anything = "...", Refused = "refused";

    /// <summary>The operation that a player would send; null for a step that only looks at the board.</summary>
    public Func<Situation, OpBase>? Order { get; private init; }

    /// <summary>The expected records. If empty, any will do, but the engine must not refuse the operation.</summary>
    public List<string> Expected { get; } = [];

    public static Step Read(string word, Line line)
    {
        if (word == "now")
            return ReadFacts(line);
        var order = Orders.Read(word, line);
        return new(line, situation =>
        {
            var acted = situation.Battle.PostOperation(order(situation));
            string[] records = [.. situation.TakeNews().Select(RecordText.Of)];
            return acted ? records : [.. records, Refused];
        }) { Order = order };
    }

    /// <summary>Returns the difference from the expected result, or null.</summary>
    public string? Run(Situation situation)
    {
        string[] happened;
        try
        {
            happened = play(situation);
        }
        catch (FormatException mistake)
        {
            throw line.Fault(mistake.Message);
        }
        var isRight = Expected.Count == 0 ? !happened.Contains(Refused) : Matches(Expected.ToArray(), happened);
        return isRight ? null
            : $"line {line.Number}: {line.Text}\nexpected\n{Indent(Expected)}\nbut this happened\n{Indent(happened)}";
    }

    // now CARD FACT…
    static Step ReadFacts(Line line)
    {
        var name = line.Take("the card");
        var facts = line.TakeRest();
        var step = new Step(line, situation => [Facts.Of(situation.Find(name), facts)]);
        step.Expected.Add(string.Join(' ', facts));
        return step;
    }

    /// <summary>Whether the lines match the expected ones; an ellipsis stands for any number of lines.</summary>
    static bool Matches(ReadOnlySpan<string> expected, ReadOnlySpan<string> happened)
    {
        if (expected.IsEmpty)
            return happened.IsEmpty;
        if (expected[0] != Anything)
            return !happened.IsEmpty && expected[0] == happened[0] && Matches(expected[1..], happened[1..]);
        for (var skipped = 0; skipped <= happened.Length; skipped++)
            if (Matches(expected[1..], happened[skipped..]))
                return true;
        return false;
    }

    static string Indent(IEnumerable<string> lines) => string.Join('\n', lines.Select(line => "  " + line));
}
