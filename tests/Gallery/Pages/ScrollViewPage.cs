namespace Morvesk.Gallery;

/// <summary>A list in whose middle another one scrolls sideways. A swipe that begins on a button scrolls and does not click.</summary>
static class ScrollViewPage
{
    public static void Build(Node page)
    {
        var list = page.Board().ScrollList();
        for (var i = 1; i <= 30; i++)
        {
            if (i == 4)
                AddStrip(list);
            var row = list.ListRow(540);
            row.Label($"Row {i}").At(Anchor.Left);
            row.FlatButton($"Button_{i}", "Tap", "", () => { }).At(Anchor.Right);
        }
    }

    static void AddStrip(Node list)
    {
        var strip = new ScrollView(list.Box(540, 200, "Strip"), isHorizontal: true);
        _ = new Row(strip.Content) { Spacing = 12 };
        _ = new FitContent(strip.Content) { Height = false };
        foreach (var card in list.Stage.SD.sd_Card.Take(12))
            strip.Content.Picture(150, 200).Show("card-bundle@v1", $"{card.gra_id}_small");
    }
}
