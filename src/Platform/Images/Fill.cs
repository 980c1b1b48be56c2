namespace Morvesk.Platform;

/// <summary>Where an image starts when only a part of it is shown.</summary>
public enum Fill
{
    FromLeft, FromRight, FromBottom, FromTop,
    /// <summary>Around the middle, beginning at the top.</summary>
    Clockwise,
}
