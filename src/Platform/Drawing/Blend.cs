namespace Morvesk.Platform;

public enum Blend
{
    Normal,
    /// <summary>Adds its light to what lies below.</summary>
    Additive,
}
