using System.Numerics;

namespace Morvesk;

/// <summary>
/// Decides whether a drag that begins on a card scrolls the list or picks the card up. It measures in canvas units, so that the size of the
/// window doesn't matter.
/// </summary>
sealed class CardGesture
{
    const float GridHeight = 1136 / 24f, StripHeight = 1136 / 12f, TooFarAside = 640 / 3f;

    bool isStrip, isOpen;

    /// <param name="fromStrip">Whether the card is in a strip, from which it can be dragged up or down.</param>
    /// <returns>Whether the card is picked up at once.</returns>
    public bool Begin(bool fromStrip, Vector2 way)
    {
        (isStrip, isOpen) = (fromStrip, true);
        return MathF.Abs(way.X) < Height(way);
    }

    /// <summary>Whether the card is picked up now. A drag that has scrolled far keeps scrolling.</summary>
    public bool PicksUp(Vector2 way)
    {
        if (!isOpen)
            return false;
        isOpen = MathF.Abs(way.X) <= TooFarAside;
        return Height(way) > (isStrip ? StripHeight : GridHeight);
    }

    /// <summary>Picks nothing up until the next gesture.</summary>
    public void Close() => isOpen = false;

    float Height(Vector2 way) => isStrip ? MathF.Abs(way.Y) : way.Y;
}
