namespace Morvesk;

/// <summary>Asks the player whether a card shall be sold: the argument of "SceneCardConfirm".</summary>
public sealed record CardConfirm
{
    public string name { get; init; } = "";

    /// <summary>How many will lack it.</summary>
    public int decks { get; init; }

    /// <summary>Points that the sale brings.</summary>
    public int destroyvalue { get; init; }

    /// <summary>Points that it costs; 0 for a sale.</summary>
    public int createvalue { get; init; }

    /// <summary>The player's points before and after.</summary>
    public int nowvalue { get; init; }

    /// <inheritdoc cref="nowvalue"/>
    public int newvalue { get; init; }

    /// <summary>Runs when the player agrees.</summary>
    public Action? listener { get; init; }
}
