namespace Morvesk.Platform;

public enum StencilUse
{
    /// <summary>Draws only where as many masks are open as <see cref="Stencil.Level"/> says; 0 draws everywhere.</summary>
    Inside,
    /// <summary>Draws no colour, but opens a mask inside those of its level.</summary>
    Open,
    /// <summary>Closes a mask again.</summary>
    Close,
}

/// <param name="Threshold">For opening and closing: opacity from 0 to 1 below which a pixel doesn't count.</param>
public readonly record struct Stencil(StencilUse Use, int Level, float Threshold = 0);
