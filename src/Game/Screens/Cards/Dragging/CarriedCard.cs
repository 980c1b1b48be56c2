using System.Numerics;

namespace Morvesk;

/// <summary>The card that follows the pointer. Its tile stays where it is; the card tilts with the speed, and can fly back.</summary>
/// <param name="layer">A layer above everything over which cards are carried.</param>
sealed class CarriedCard(Node layer) : GameComponent(layer)
{
    const float Above = 40, Larger = 1.1f, GlideTime = 0.1f, MostLean = 8, LeanBySpeed = 0.012f, Uprighting = 0.15f;

    Node? ghost;
    Sequence? flight;
    Vector2 start, from, before;
    float since, lean;

    /// <summary>The tile it comes from; null while nothing is carried.</summary>
    public CardInformation? Tile { get; private set; }

    /// <summary>Doesn't change, even if the tile is given another card.</summary>
    public int CardID { get; private set; }

    public bool IsCarried => Tile is not null;

    public void Take(CardInformation tile)
    {
        HurryUp();
        (Tile, CardID) = (tile, tile.GetCardID());
        ghost = tile.CopyCard(Node);
        (start, from, before, since, lean) = (Stage.Pointer.Point, Place, Stage.Pointer.Point, 0, 0);
        tile.GetFadeGroup().Opacity = 0.5f;
        ghost.Grow(Larger, GlideTime, Ease.OutQuad);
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
        var seconds = Math.Clamp(Vector2.Distance(start, Stage.Pointer.Point) * 0.34f / 600, 0.1f, 0.34f);
        var home = tile.Node.IsGone ? card.WorldPosition : tile.GetMainPanel().WorldPosition;
        (Tile, ghost) = (null, null);
        flight = this.Sequence().With(card.MoveWorld(home, seconds, Ease.OutCubic)).With(card.Grow(1, seconds)).With(card.Turn(default, seconds));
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
        since += delta;
        Place = Vector2.Lerp(from, point + new Vector2(0, Above), Math.Min(1, since / GlideTime));
        var wish = delta > 0 ? Math.Clamp(-(point.X - before.X) / delta * LeanBySpeed, -MostLean, MostLean) : 0;
        lean += (wish - lean) * Math.Min(1, delta / Uprighting * 3);
        ghost.Rotation = new(0, 0, lean);
        before = point;
    }

    Vector2 Place
    {
        get => new(ghost!.WorldPosition.X, ghost.WorldPosition.Y);
        set => ghost!.WorldPosition = new(value, ghost.WorldPosition.Z);
    }

    /// <summary>Ends the last flight at once, since a quick player may already take the next card.</summary>
    void HurryUp()
    {
        flight?.Finish();
        flight = null;
        Release()?.Destroy();
    }
}
