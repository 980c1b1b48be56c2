namespace Morvesk.Platform;

/// <summary>The typefaces. Both have Japanese and Chinese characters if the system does.</summary>
public enum FontFace
{
    /// <summary>For sentences.</summary>
    Plain,
    /// <summary>Bold, for names, numbers and buttons.</summary>
    Serif,
}
