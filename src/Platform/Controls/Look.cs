namespace Morvesk.Platform;

/// <summary>How a control looks in one state, compared with its normal look.</summary>
public sealed record Look
{
    /// <summary>Null keeps the current sprite.</summary>
    public Sprite? Sprite { get; init; }

    public Color Tint { get; init; } = Color.White;

    public float Scale { get; init; } = 1;
}
