using System.Numerics;

namespace Morvesk;

/// <summary>Finds where on the board a panel hides the least of what matters now.</summary>
sealed class PanelPlace
{
    const float Margin = 8, Step = 30;

    /// <summary>The area of the board on the canvas.</summary>
    static readonly Rect Board = Rect.Between(new(-320, -262), new(320, 298));

    readonly List<(Rect Area, float Weight)> covered = [];

    /// <param name="weight">The cost of covering the whole area.</param>
    public void Spare(Rect area, float weight) => covered.Add((area, weight));

    /// <param name="near">Prefers places close to this point.</param>
    public Vector2 Find(Vector2 size, Vector2 near)
    {
        var (x, lowest, highest) = (Board.Right - Margin - size.X / 2, Board.Bottom + size.Y / 2, Board.Top - size.Y / 2);
        var (best, least) = (Vector2.Zero, float.MaxValue);
        for (var y = highest; y >= lowest; y -= Step)
        {
            foreach (var place in (ReadOnlySpan<Vector2>)[new(x, y), new(-x, y)])
            {
                var cost = Vector2.Distance(place, near) / 1000 + CostOf(new Rect(place.X - size.X / 2, place.Y - size.Y / 2, size.X, size.Y));
                if (cost < least)
                    (best, least) = (place, cost);
            }
        }
        return best;
    }

    float CostOf(Rect panel)
    {
        var cost = 0f;
        foreach (var (area, weight) in covered)
        {
            var hidden = panel.And(area);
            if (!hidden.IsEmpty)
                cost += weight * hidden.Width * hidden.Height / (area.Width * area.Height);
        }
        return cost;
    }
}
