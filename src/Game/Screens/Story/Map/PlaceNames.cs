using System.Numerics;

namespace Morvesk;

/// <summary>
/// Places can lie close together. Each name goes to a side of its town where it covers no other name and no other town, the more important one
/// first. What finds no room is not shown, nor is the name of a town that is hidden itself: half a name would be worse than none.
/// </summary>
static class PlaceNames
{
    const float Height = 28, Gap = 6;

    /// <param name="places">Where they are seen, in the units of what stands there. The most important one comes first.</param>
    /// <param name="room">Where names can be read, unless it is everywhere.</param>
    /// <param name="covered">What lies over the land there.</param>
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

    /// <summary>Below, also a little aside, right, left, above.</summary>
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
