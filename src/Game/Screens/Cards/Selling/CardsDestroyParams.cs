namespace Morvesk;

/// <summary>The cards to sell: the argument of "SceneCardsDestroy".</summary>
public sealed record CardsDestroyParams
{
    /// <summary>The screen that asks.</summary>
    public string sceneid { get; init; } = "";

    /// <summary>Copies and merit by rarity. Null for all spare copies, which the server counts.</summary>
    public card_surplus_sell[]? cards { get; init; }

    public string title { get; init; } = "";

    public string message { get; init; } = "";

    /// <summary>Runs when the player agrees, while the window is still open.</summary>
    public Action<string>? action { get; init; }
}
