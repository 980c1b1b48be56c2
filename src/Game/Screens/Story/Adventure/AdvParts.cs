namespace Morvesk;

/// <summary>Tells <see cref="SceneAdventure"/> what to play.</summary>
public sealed class AdvParts(string advid, Action? comp_function, Action? break_function, bool issingle, float maskalpha)
{
    public string advid { get; } = advid;

    /// <summary>Called while the screen closes, if the scene was played or skipped to its end.</summary>
    public Action? comp_function { get; } = comp_function;

    /// <summary>Called if the scene was left before its end.</summary>
    public Action? break_function { get; } = break_function;

    /// <summary>Whether its rows have been loaded already.</summary>
    public bool issingle { get; } = issingle;

    /// <summary>How much the screen behind is darkened while a scene has no backdrop.</summary>
    public float alpha { get; } = maskalpha;
}
