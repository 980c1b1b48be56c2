namespace Morvesk;

/// <summary>Asks whether a card should be sold: the argument of "SceneCardConfirm".</summary>
public sealed record CardConfirm
{
    public string name { get; init; } = "";

    /// <summary>How many decks would lack the card.</summary>
    public int decks { get; init; }

    /// <summary>Points that the sale brings.</summary>
    public int destroyvalue { get; init; }

    /// <summary>Points for creating the card; 0 for a sale.</summary>
    public int createvalue { get; init; }

    /// <summary>The player's points before and after.</summary>
    public int nowvalue { get; init; }

    /// <inheritdoc cref="nowvalue"/>
    public int newvalue { get; init; }

    /// <summary>Runs when the player agrees.</summary>
    public Action? listener { get; init; }
}
