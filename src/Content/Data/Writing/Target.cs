namespace Morvesk.Content.Data.Writing;

/// <summary>The units, cards or cells that an effect reaches.</summary>
/// <param name="Rule">Number of the target rule.</param>
/// <param name="Text">Follows a verb: "all enemies", "a random enemy {0}", "one of your {1}". The nouns name the soldier types.</param>
public sealed record Target(int Rule, string Text)
{
    /// <summary>Number of targets that the player or chance selects; 0 without a selection.</summary>
    public int Count { get; init; }

    /// <summary>Whether the text says "them" instead of "it".</summary>
    public bool IsPlural { get; init; }

    public Shape? Shape { get; init; }

    public Troops? AllowedTroops { get; init; }

    /// <summary>Works only together with <see cref="AllowedTroops"/>.</summary>
    public bool ExcludesSelf { get; init; }

    /// <summary>Excludes units with these states.</summary>
    public StateGroup? ExcludedStates { get; init; }

    /// <summary>
    /// The number encodes the target, so that equal targets share a record and a new one changes no other number: rule,
    /// count (1 digit), shape (2), soldier types (2, 50 more without the unit itself), states left out (1).
    /// </summary>
    public int Number =>
        Rule * 1_000_000 + Count * 100_000 + (Shape?.Number ?? 0) * 1_000 + (AllowedTroops is null ? 0 : AllowedTroops.Number + (ExcludesSelf ? 50 : 0)) * 10 + (ExcludedStates?.Number ?? 0);

    /// <summary>The same target, limited to these soldier types.</summary>
    public Target Of(Troops troops) => this with { AllowedTroops = troops };

    public Target Except(StateGroup group) => this with { ExcludedStates = group };

    public override string ToString()
    {
        var text = string.Format(Text, AllowedTroops?.Singular ?? "unit", AllowedTroops?.Plural ?? "units");
        return ExcludedStates is null ? text : $"{text} without {ExcludedStates.Name}";
    }
}
