using System.Numerics;

namespace Morvesk;

/// <summary>The card that follows the pointer. Its tile stays where it is; the card tilts with the speed, and can fly back.</summary>
/// <param name="layer">A layer above everything over which cards are carried.</param>
sealed class CarriedCard(Node layer) : GameComponent(layer)
{
    const float FingerOffset = 40, LiftScale = 1.1f, GlideTime = 0.1f, MaxTilt = 8, TiltPerSpeed = 0.012f, TiltTime = 0.15f;

    Node? ghost;
    Sequence? flight;
    Vector2 pickUpPoint, startPosition, lastPoint;
    float elapsed, tilt;

    /// <summary>The tile it comes from; null while nothing is carried.</summary>
    public CardInformation? Tile { get; private set; }

    /// <summary>The carried card, or else the last one. It doesn't change, even if the tile is given another card.</summary>
    public int CardID { get; private set; }

    public bool HasCard => Tile is not null;

    public void PickUp(CardInformation tile)
    {
        FinishFlight();
        (Tile, CardID) = (tile, tile.GetCardID());
        ghost = tile.CopyCard(Node);
        (pickUpPoint, startPosition, lastPoint, elapsed, tilt) = (Stage.Pointer.Point, Position, Stage.Pointer.Point, 0, 0);
        tile.GetFadeGroup().Opacity = 0.5f;
        ghost.ScaleTo(LiftScale, GlideTime, Ease.OutQuad);
    }

    /// <summary>Ends the drag and returns the visible copy, which the caller now owns.</summary>
    public Node? Release()
    {
        var card = ghost;
        if (Tile is { } tile && !tile.Node.IsGone)
            tile.GetFadeGroup().Opacity = 1;
        (Tile, ghost) = (null, null);
        if (card is not null)
            card.Rotation = default;
        return card;
    }

    /// <summary>Returns a card that can't be dropped here.</summary>
    public void FlyBack()
    {
        if (Tile is not { } tile || ghost is not { } card)
            return;
        var seconds = Math.Clamp(Vector2.Distance(pickUpPoint, Stage.Pointer.Point) * 0.34f / 600, 0.1f, 0.34f);
        var home = tile.Node.IsGone ? card.WorldPosition : tile.GetMainPanel().WorldPosition;
        (Tile, ghost) = (null, null);
        flight = this.Sequence().With(card.MoveWorld(home, seconds, Ease.OutCubic)).With(card.ScaleTo(1, seconds)).With(card.RotateTo(default, seconds));
        Run(async () =>
        {
            await flight;
            card.Destroy();
            if (!tile.Node.IsGone)
                tile.GetFadeGroup().Opacity = 1;
        });
    }

    protected override void OnUpdate()
    {
        if (ghost is null)
            return;
        var (point, delta) = (Stage.Pointer.Point, Stage.Clock.Delta);
        elapsed += delta;
        Position = Vector2.Lerp(startPosition, point + new Vector2(0, FingerOffset), Math.Min(1, elapsed / GlideTime));
        var targetTilt = delta > 0 ? Math.Clamp(-(point.X - lastPoint.X) / delta * TiltPerSpeed, -MaxTilt, MaxTilt) : 0;
        tilt += (targetTilt - tilt) * Math.Min(1, delta / TiltTime * 3);
        ghost.Rotation = new(0, 0, tilt);
        lastPoint = point;
    }

    Vector2 Position
    {
        get => new(ghost!.WorldPosition.X, ghost.WorldPosition.Y);
        set => ghost!.WorldPosition = new(value, ghost.WorldPosition.Z);
    }

    /// <summary>Ends the last flight at once, since a quick player may already take the next card.</summary>
    void FinishFlight()
    {
        flight?.Finish();
        flight = null;
        Release()?.Destroy();
    }
}
