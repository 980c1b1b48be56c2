namespace Morvesk.Platform;

/// <summary>From where an image appears when only a share of it is shown.</summary>
public enum Fill
{
    FromLeft, FromRight, FromBottom, FromTop,
    /// <summary>Around the middle, beginning at the top.</summary>
    Clockwise,
}
