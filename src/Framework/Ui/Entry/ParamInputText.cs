namespace Morvesk;

/// <summary>The question of "SceneInputText", and the receiver of the answer. "SceneInputCode" needs only the latter.</summary>
public sealed record ParamInputText
{
    public string title { get; init; } = "";
    public string message1 { get; init; } = "";
    public string message2 { get; init; } = "";

    /// <summary>Shown in the empty field, and the answer when it stays empty.</summary>
    public string holdertext { get; init; } = "";

    /// <summary>The field's initial text.</summary>
    public string defaulttext { get; init; } = "";

    /// <summary>Runs before <see cref="action"/> when the player has written something.</summary>
    public Action? useinputtext { get; init; }

    /// <summary>Receives the answer. It never runs when the player cancels.</summary>
    public required Action<string> action { get; init; }

    /// <summary>The most characters allowed; 0 for any number.</summary>
    public int limitnum { get; init; }

    /// <summary>1 when the player must answer.</summary>
    public int acceptonly { get; init; }
}
