using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>One step of a scenario, and the records that it must produce.</summary>
sealed class Step(Line line, Func<Situation, string[]> play)
{
    const string Wildcard = "...", Refused = "refused";

    /// <summary>The operation that a player would send; null for a step that only looks at the board.</summary>
    public Func<Situation, OpBase>? Operation { get; private init; }

    /// <summary>The expected records. If empty, any will do, but the engine must not refuse the operation.</summary>
    public List<string> Expected { get; } = [];

    public static Step Read(string word, Line line)
    {
        if (word == "now")
            return ReadFacts(line);
        var createOperation = OperationReader.Read(word, line);
        return new(line, situation =>
        {
            var isAccepted = situation.Battle.PostOperation(createOperation(situation));
            string[] records = [.. situation.TakeNewRecords().Select(RecordText.Of)];
            return isAccepted ? records : [.. records, Refused];
        }) { Operation = createOperation };
    }

    /// <summary>Returns the difference from the expected result, or null.</summary>
    public string? Run(Situation situation)
    {
        string[] actual;
        try
        {
            actual = play(situation);
        }
        catch (FormatException error)
        {
            throw line.CreateError(error.Message);
        }
        var isMatch = Expected.Count == 0 ? !actual.Contains(Refused) : Matches(Expected.ToArray(), actual);
        return isMatch ? null
            : $"line {line.Number}: {line.Text}\nexpected\n{Indent(Expected)}\nbut this happened\n{Indent(actual)}";
    }

    // now CARD FACT…
    static Step ReadFacts(Line line)
    {
        var name = line.Take("the card");
        var facts = line.TakeRest();
        var step = new Step(line, situation => [Facts.GetExpectedOrActual(situation.Find(name), facts)]);
        step.Expected.Add(string.Join(' ', facts));
        return step;
    }

    /// <summary>Whether the lines match the expected ones; an ellipsis stands for any number of lines.</summary>
    static bool Matches(ReadOnlySpan<string> expected, ReadOnlySpan<string> actual)
    {
        if (expected.IsEmpty)
            return actual.IsEmpty;
        if (expected[0] != Wildcard)
            return !actual.IsEmpty && expected[0] == actual[0] && Matches(expected[1..], actual[1..]);
        for (var skipped = 0; skipped <= actual.Length; skipped++)
            if (Matches(expected[1..], actual[skipped..]))
                return true;
        return false;
    }

    static string Indent(IEnumerable<string> lines) => string.Join('\n', lines.Select(line => "  " + line));
}
