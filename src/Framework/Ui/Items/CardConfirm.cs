namespace Morvesk;

/// <summary>Asks the player whether a card shall be sold: the argument of "SceneCardConfirm".</summary>
public sealed record CardConfirm
{
    public string name { get; init; } = "";

    /// <summary>Points that breaking it up brings; 0 when it is made.</summary>
    public int destroyvalue { get; init; }

    /// <summary>Points that it costs; 0 when it is broken up.</summary>
    public int createvalue { get; init; }

    /// <summary>The player's points before and after.</summary>
    public int nowvalue { get; init; }

    /// <inheritdoc cref="nowvalue"/>
    public int newvalue { get; init; }

    /// <summary>Runs when the player agrees.</summary>
    public Action? listener { get; init; }
}
