using System.Numerics;

namespace Morvesk;

/// <summary>
/// Decides whether a drag that begins on a card scrolls the list or picks the card up. It measures in canvas units, so that the size of the
/// window doesn't matter.
/// </summary>
sealed class CardGesture
{
    const float GridThreshold = 1136 / 24f, StripThreshold = 1136 / 12f, MaxSideOffset = 640 / 3f;

    bool isFromStrip, canPickUp;

    /// <param name="fromStrip">Whether the card is in a strip, from which it can be dragged up or down.</param>
    /// <returns>Whether the card is picked up at once.</returns>
    public bool Begin(bool fromStrip, Vector2 offset)
    {
        (isFromStrip, canPickUp) = (fromStrip, true);
        return MathF.Abs(offset.X) < GetLift(offset);
    }

    /// <summary>Whether the card is picked up now. Call it for every move of the pointer: a drag that has once scrolled far keeps scrolling.</summary>
    public bool ShouldPickUp(Vector2 offset)
    {
        if (!canPickUp)
            return false;
        canPickUp = MathF.Abs(offset.X) <= MaxSideOffset;
        return GetLift(offset) > (isFromStrip ? StripThreshold : GridThreshold);
    }

    /// <summary>Picks nothing up until the next gesture.</summary>
    public void Cancel() => canPickUp = false;

    float GetLift(Vector2 offset) => isFromStrip ? MathF.Abs(offset.Y) : offset.Y;
}
