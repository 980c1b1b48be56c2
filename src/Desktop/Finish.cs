namespace Morvesk.Desktop;

/// <summary>
/// How a picture is blended with what lies below it. The background of a screen is a third of all drawing, and without a graphics card
/// every step that it can skip makes a difference.
/// </summary>
enum Finish
{
    Blended,
    /// <summary>Opaque: nothing shines through.</summary>
    Opaque,
    /// <summary>Opaque and not smoothed either, since each of its pixels falls on exactly one pixel of the screen.</summary>
    PixelPerfect,
}
