namespace Morvesk.Gallery;

/// <summary>What becomes of a treasure over the fire, with any number of copies and either outcome.</summary>
static class MixingPage
{
    static readonly int[] CopyCounts = [1, 3, 10];

    public static void Build(Node page)
    {
        new Image(new Node("Night", page) { Size = WindowArea.MaxCanvasSize }) { TakesInput = false }.SetColor(Colours.Lacquer);
        var backdrop = new Backdrop(page, "", "ground-forge");
        backdrop.Node.Show();
        _ = backdrop.Load();
        backdrop.Group.Opacity = 0.35f;
        var place = new Node("Place", page);
        var treasures = page.Stage.SD.sd_Card.Where(card => card.houmotsu_lv == 1).ToArray();
        var number = 0;
        foreach (var success in (bool[])[true, false])
        {
            var row = page.Bottom(92, gap: 0).Row(10);
            foreach (var copies in CopyCounts)
            {
                row.DarkButton($"Button_{(success ? "Rises" : "Fails")}_{copies}", $"{(success ? "Rises" : "Fails")}, {copies}", "",
                    () => Show(place, treasures[number++ % treasures.Length], success, copies), width: 190);
            }
        }
    }

    static async Task Show(Node parent, staticdata.Card treasure, bool success, int copies)
    {
        foreach (var old in parent.Children.ToArray())
            old.Destroy();
        var stage = parent.Stage;
        var result = success ? stage.SD.sd_Card.First(card => card.same_unit == treasure.same_unit && card.houmotsu_lv == 2) : treasure;
        var caption = new Group(parent.Box(580, 190).At(Anchor.Middle, 0, -236)) { Opacity = 0 };
        var show = new MixingShow(parent, caption.Node);
        show.Card.Initialize(treasure.ID, my_card: true);
        _ = show.Card.SetCardAsync();
        show.Orbs.Show(copies);
        show.Result.SetCard(result.ID, await stage.Assets.Load<Sprite>(result.AssetBundleCard(), $"{result.AssetCard()}_large"));
        show.Center();
        await Seconds(0.5f);
        show.Start(success, nextLevel: 2, copies);
        await Until(() => show.HasReachedResult);
        _ = caption.Fade(1, 0.34f);
        await show.Result.Group.Fade(1, 0.34f);
    }
}
