namespace Morvesk;

/// <summary>Asks the screen of a scene to play one.</summary>
public sealed class AdvParts(string advid, Action? comp_function, Action? break_function, bool issingle, float maskalpha)
{
    public string advid { get; } = advid;

    /// <summary>What follows when it was seen or skipped to its end. It is called while the screen goes.</summary>
    public Action? comp_function { get; } = comp_function;

    /// <summary>What follows when it was left before.</summary>
    public Action? break_function { get; } = break_function;

    /// <summary>Whether its rows lie in the server's answers already.</summary>
    public bool issingle { get; } = issingle;

    /// <summary>How dark the screen behind becomes where a scene has no backdrop of its own.</summary>
    public float alpha { get; } = maskalpha;
}
