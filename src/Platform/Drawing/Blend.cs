namespace Morvesk.Platform;

public enum Blend
{
    Normal,
    /// <summary>Adds its colour to what is behind it.</summary>
    Additive,
}
