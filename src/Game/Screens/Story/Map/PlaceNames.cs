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
    /// <param name="room">The area in which names are readable; null for everywhere.</param>
    /// <param name="covered">Areas covered by other elements.</param>
    public static void Arrange(IReadOnlyList<(StoryPartsIcon Symbol, Vector2 Place)> places, Rect? room = null, params Rect[] covered)
    {
        List<Rect> taken = [.. covered];
        foreach (var (symbol, place) in places)
        {
            var towns = places.Where(other => other.Symbol != symbol).Select(static other => Moved(other.Symbol.Sign, other.Place));
            var name = new Vector2(symbol.NameWidth, Height);
            var sides = IsSeen(Moved(symbol.Sign, place).Center) ? Array.FindAll(Sides(symbol.Sign, name), side => IsFree(Moved(Rect.Around(name), place + side))) : [];
            symbol.MoveName(sides is [var first, ..] ? first : null);
            if (sides is [var side, ..])
                taken.Add(Moved(Rect.Around(name), place + side));

            bool IsFree(Rect wanted) => IsInside(wanted.Min) && IsInside(wanted.Max) && !taken.Concat(towns).Any(other => !other.And(wanted).IsEmpty);
        }

        bool IsInside(Vector2 point) => room is not { } frame || frame.Contains(point);

        bool IsSeen(Vector2 town) => IsInside(town) && !Array.Exists(covered, cover => cover.Contains(town));
    }

    /// <summary>In order: below, below but shifted, right, left, above.</summary>
    static Vector2[] Sides(Rect town, Vector2 name) =>
    [
        new(0, town.Bottom - Gap - name.Y / 2),
        new(-name.X / 4, town.Bottom - Gap - name.Y / 2),
        new(name.X / 4, town.Bottom - Gap - name.Y / 2),
        new(town.Right + Gap + name.X / 2, town.Bottom + name.Y),
        new(town.Left - Gap - name.X / 2, town.Bottom + name.Y),
        new(0, town.Top + Gap + name.Y / 2),
    ];

    static Rect Moved(Rect rect, Vector2 way) => rect with { X = rect.X + way.X, Y = rect.Y + way.Y };
}
