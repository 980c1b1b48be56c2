using System.Numerics;

namespace Morvesk;

/// <summary>
/// Arranges names on the map, where towns can be close together. Each name goes beside its town where it covers no other name or town, the most important
/// first. If there is no space, or the town itself is hidden, the name is hidden too: half a name would be worse than none.
/// </summary>
static class PlaceNames
{
    const float Height = 28, Gap = 6;

    /// <param name="places">The towns, the most important first, and where they are seen, in the units of objects on the map.</param>
    /// <param name="visibleArea">The area in which names are readable; null for everywhere.</param>
    /// <param name="obstacles">Areas covered by other elements.</param>
    public static void Arrange(IReadOnlyList<(StoryPartsIcon Symbol, Vector2 Position)> places, Rect? visibleArea = null, params Rect[] obstacles)
    {
        List<Rect> taken = [.. obstacles];
        foreach (var (symbol, position) in places)
        {
            var otherTowns = places.Where(other => other.Symbol != symbol).Select(static other => Translate(other.Symbol.LocalBounds, other.Position));
            var name = new Vector2(symbol.NameWidth, Height);
            var freeOffsets = IsVisible(Translate(symbol.LocalBounds, position).Center) ? Array.FindAll(GetLabelOffsets(symbol.LocalBounds, name), side => IsFree(Translate(Rect.Centered(name), position + side))) : [];
            symbol.MoveOrHideName(freeOffsets is [var first, ..] ? first : null);
            if (freeOffsets is [var side, ..])
                taken.Add(Translate(Rect.Centered(name), position + side));

            bool IsFree(Rect area) => IsInside(area.Min) && IsInside(area.Max) && !taken.Concat(otherTowns).Any(other => !other.Intersect(area).IsEmpty);
        }

        bool IsInside(Vector2 point) => visibleArea is not { } frame || frame.Contains(point);

        bool IsVisible(Vector2 town) => IsInside(town) && !Array.Exists(obstacles, cover => cover.Contains(town));
    }

    /// <summary>In order: below, below but shifted, right, left, above.</summary>
    static Vector2[] GetLabelOffsets(Rect town, Vector2 name) =>
    [
        new(0, town.Bottom - Gap - name.Y / 2),
        new(-name.X / 4, town.Bottom - Gap - name.Y / 2),
        new(name.X / 4, town.Bottom - Gap - name.Y / 2),
        new(town.Right + Gap + name.X / 2, town.Bottom + name.Y),
        new(town.Left - Gap - name.X / 2, town.Bottom + name.Y),
        new(0, town.Top + Gap + name.Y / 2),
    ];

    static Rect Translate(Rect rect, Vector2 offset) => rect with { X = rect.X + offset.X, Y = rect.Y + offset.Y };
}
