using System.Numerics;

namespace Morvesk;

/// <summary>The card that hangs on the pointer. It leaves its tile where that lies, leans with the speed, and can fly back.</summary>
/// <param name="layer">Above everything over which it is carried.</param>
sealed class CarriedCard(Node layer) : GameComponent(layer)
{
    const float Above = 40, Larger = 1.1f, GlideTime = 0.1f, MostLean = 8, LeanBySpeed = 0.012f, Uprighting = 0.15f;

    Node? ghost;
    Sequence? flight;
    Vector2 start, from, before;
    float since, lean;

    /// <summary>Where it comes from; none while nothing is carried.</summary>
    public CardInformation? Tile { get; private set; }

    /// <summary>It stays the same, whatever the tile shows meanwhile.</summary>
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

    /// <summary>Lets it go, and hands out what was seen of it. It belongs to the caller from then on.</summary>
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

    /// <summary>Nobody wants it here.</summary>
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

    /// <summary>Who is quick takes the next card while the last one is still under way.</summary>
    void HurryUp()
    {
        flight?.Finish();
        flight = null;
        Release()?.Destroy();
    }
}
