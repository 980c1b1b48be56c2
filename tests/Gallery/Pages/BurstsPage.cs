namespace Morvesk.Gallery;

/// <summary>Everything that sparkles in battles, by name, each again every two seconds.</summary>
static class BurstsPage
{
    public static void Build(Node page)
    {
        var grid = page.ScrollList().Grid(150, 190, columns: 4, gap: 4);
        foreach (var name in EffectTable.Names)
        {
            var place = grid.Box(150, 190);
            place.Label(name, 18).At(Anchor.Bottom);
            place.Run(async () =>
            {
                while (true)
                {
                    Burst.PlayAndDestroy(new("Effect", place) { Position = new(0, -30) }, 1.9f, EffectTable.CreateBursts(name, name.EndsWith("trail") ? new(110, 20) : Vector2.UnitX));
                    await Seconds(2);
                }
            });
        }
    }
}
