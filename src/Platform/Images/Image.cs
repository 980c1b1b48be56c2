using System.Numerics;

namespace Morvesk.Platform;

/// <summary>A sprite that fills its node; a plain rectangle without one.</summary>
public sealed partial class Image(Node node) : Visual(node), IMeasured
{
    Sprite? sprite;
    Sprite? grey;

    public Sprite? Sprite
    {
        get => sprite;
        set => Show(value, null);
    }

    public Blend Blend { get; set; }

    /// <summary>Drawn in grey, for things that can't be used now.</summary>
    public bool IsGrey { get; set; }

    /// <summary>Whether the sprite repeats from the upper left corner instead of stretching.</summary>
    public bool IsTiled { get; set; }

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float FillAmount { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    public Fill Fill { get; set; }

    public float PreferredWidth => Sprite?.Size.X ?? 0;

    public float GetPreferredHeight(float width) => Sprite?.Size.Y ?? 0;

    protected internal override void Draw(DrawList list)
    {
        var rect = Node.Rect;
        if (FillAmount == 0 || Tint.A <= 0 || isSpriteUnavailable || sprite is { Picture.IsGone: true })
            return;
        var drawn = IsGrey ? GetGreySprite() : sprite;

        if (Fill == Fill.Clockwise && FillAmount < 1)
            DrawSector(list, drawn, rect);
        else if (drawn is null)
            list.AddQuad(null, GetVisiblePart(rect), default, Tint, Blend);
        else if (IsTiled)
            DrawTiles(list, drawn, rect);
        else
            list.AddSprite(drawn, rect, Tint, Blend, GetVisiblePart(rect));
    }

    Sprite? GetGreySprite()
    {
        if (sprite?.Picture.Grey is { } picture && grey?.Picture != picture)
            grey = sprite with { Picture = picture };
        return grey;
    }

    Rect GetVisiblePart(Rect rect) => Fill switch
    {
        Fill.FromLeft => rect with { Width = rect.Width * FillAmount },
        Fill.FromRight => rect with { X = rect.Right - rect.Width * FillAmount, Width = rect.Width * FillAmount },
        Fill.FromBottom => rect with { Height = rect.Height * FillAmount },
        Fill.FromTop => rect with { Y = rect.Top - rect.Height * FillAmount, Height = rect.Height * FillAmount },
        _ => rect,
    };

    void DrawTiles(DrawList list, Sprite sprite, Rect rect)
    {
        var (size, shown) = (Vector2.Max(sprite.Size, Vector2.One), GetVisiblePart(rect));
        for (var top = rect.Top; top > rect.Bottom; top -= size.Y)
        {
            for (var left = rect.Left; left < rect.Right; left += size.X)
                list.AddQuad(sprite.Picture, new(left, top - size.Y, size.X, size.Y), sprite.Source, Tint, Blend, shown);
        }
    }

    /// <summary>Draws a fan around the centre, whose edge includes the corners it has passed.</summary>
    void DrawSector(DrawList list, Sprite? sprite, Rect rect)
    {
        ReadOnlySpan<float> corners = [0, 0.125f, 0.375f, 0.625f, 0.875f];
        Span<(Vector3, Vector2)> points = stackalloc (Vector3, Vector2)[corners.Length + 2];
        Span<int> triangles = stackalloc int[corners.Length * 3];
        points[0] = GetVertex(Vector2.Zero);
        var count = 1;
        foreach (var corner in corners)
        {
            if (corner < FillAmount)
                points[count++] = GetVertex(GetEdgePoint(corner));
        }
        points[count++] = GetVertex(GetEdgePoint(FillAmount));
        for (var i = 0; i < count - 2; i++)
            (triangles[i * 3], triangles[i * 3 + 1], triangles[i * 3 + 2]) = (0, i + 1, i + 2);
        list.AddMesh(sprite?.Picture, points[..count], triangles[..((count - 2) * 3)], Tint, Blend);

        // From −1 to 1 on both axes.
        (Vector3, Vector2) GetVertex(Vector2 point)
        {
            var position = rect.Center + point * rect.Size / 2;
            if (sprite is null)
                return (new(position, 0), default);
            var pixel = sprite.Source.Center + point * new Vector2(1, -1) * sprite.Source.Size / 2;
            return (new(position, 0), pixel / new Vector2(sprite.Picture.Width, sprite.Picture.Height));
        }

        static Vector2 GetEdgePoint(float turn)
        {
            var (x, y) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(x, y) / Math.Max(Math.Abs(x), Math.Abs(y));
        }
    }
}
