namespace Morvesk.Tests;

/// <summary>What a player sees of a list.</summary>
static class VisibleRows
{
    /// <summary>
    /// The entries in the view from top to bottom. Fails when rows overlap or leave a gap, or when a name does not fit its entry.
    /// </summary>
    public static int[] GetEntries<T>(Node list, Func<T, int> getEntry) where T : Component
    {
        var view = list.Bounds;
        var rows = list.GetAllInChildren<T>().Where(row => row.IsActive && !row.Node.Bounds.Intersect(view).IsEmpty)
            .OrderByDescending(row => row.Node.Bounds.Top).ToArray();
        Assert.All(rows, row => Assert.Equal($"Row{getEntry(row) + 1}", row.Node.Name));
        foreach (var (upper, lower) in rows.Zip(rows.Skip(1)))
            Assert.Equal(upper.Node.Bounds.Bottom, lower.Node.Bounds.Top, 0.1f);
        if (rows.Length > 0)
        {
            Assert.True(rows[0].Node.Bounds.Top >= view.Top - 0.1f, "There is a gap at the top.");
            Assert.True(rows[^1].Node.Bounds.Bottom <= view.Bottom + 0.1f, "There is a gap at the bottom.");
        }
        return [.. rows.Select(getEntry)];
    }

    /// <summary>Scrolls to a distance from the top, and no farther.</summary>
    public static void ScrollTo(this TestStage test, Node list, float distance)
    {
        var view = list.Get<ScrollView>()!;
        (view.Content.Position, view.Velocity) = (new(0, distance), default);
        test.RunFrames();
    }
}
