using System.Numerics;

namespace Morvesk;

/// <summary>Finds where on the board a panel hides the least of what matters now.</summary>
sealed class PanelPlacement
{
    const float Margin = 8, Step = 30;

    /// <summary>The area of the board on the canvas.</summary>
    static readonly Rect BoardArea = Rect.Between(new(-320, -262), new(320, 298));

    readonly List<(Rect Area, float Weight)> obstacles = [];

    /// <param name="weight">The cost of covering the whole area.</param>
    public void Avoid(Rect area, float weight) => obstacles.Add((area, weight));

    /// <param name="near">Prefers places close to this point.</param>
    public Vector2 Find(Vector2 size, Vector2 near)
    {
        var (x, minY, maxY) = (BoardArea.Right - Margin - size.X / 2, BoardArea.Bottom + size.Y / 2, BoardArea.Top - size.Y / 2);
        var (best, minCost) = (Vector2.Zero, float.MaxValue);
        for (var y = maxY; y >= minY; y -= Step)
        {
            foreach (var position in (ReadOnlySpan<Vector2>)[new(x, y), new(-x, y)])
            {
                var cost = Vector2.Distance(position, near) / 1000 + GetCost(new Rect(position.X - size.X / 2, position.Y - size.Y / 2, size.X, size.Y));
                if (cost < minCost)
                    (best, minCost) = (position, cost);
            }
        }
        return best;
    }

    float GetCost(Rect panel)
    {
        var cost = 0f;
        foreach (var (area, weight) in obstacles)
        {
            var overlap = panel.Intersect(area);
            if (!overlap.IsEmpty)
                cost += weight * overlap.Width * overlap.Height / (area.Width * area.Height);
        }
        return cost;
    }
}
