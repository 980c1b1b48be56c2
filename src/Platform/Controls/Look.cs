namespace Morvesk.Platform;

/// <summary>How a control looks in one state, compared with its usual look.</summary>
public sealed record Look
{
    /// <summary>None keeps the sprite that it has.</summary>
    public Sprite? Sprite { get; init; }

    public Color Tint { get; init; } = Color.White;

    public float Scale { get; init; } = 1;
}
