namespace Morvesk.Content.Data.Writing;

/// <summary>Whom an effect reaches.</summary>
/// <param name="Rule">The way of choosing, by its number in the rules.</param>
/// <param name="Words">Follows a verb: "all enemies", "a random enemy {0}", "one of your {1}". The nouns tell the soldier types.</param>
public sealed record Target(int Rule, string Words)
{
    /// <summary>How many are chosen, by the player or by chance; 0 where nobody chooses.</summary>
    public int Count { get; init; }

    /// <summary>"Them", not "it".</summary>
    public bool IsPlural { get; init; }

    public Shape? Shape { get; init; }

    public Troops? Only { get; init; }

    public bool ExceptItself { get; init; }

    /// <summary>Bearers of these states are left out.</summary>
    public Marks? Without { get; init; }

    /// <summary>
    /// The number spells the target out, so that equal targets share a record and a new one renumbers nothing: way of
    /// choosing, count (1 digit), shape (2), soldier types (2, 50 more without the unit itself), states left out (1).
    /// </summary>
    public int Number =>
        Rule * 1_000_000 + Count * 100_000 + (Shape?.Number ?? 0) * 1_000 + (Only is null ? 0 : Only.Number + (ExceptItself ? 50 : 0)) * 10 + (Without?.Number ?? 0);

    /// <summary>The same, but of these soldier types alone.</summary>
    public Target Of(Troops only) => this with { Only = only };

    public Target Except(Marks marks) => this with { Without = marks };

    public override string ToString()
    {
        var text = string.Format(Words, Only?.One ?? "unit", Only?.Many ?? "units");
        return Without is null ? text : $"{text} without {Without.Words}";
    }
}
