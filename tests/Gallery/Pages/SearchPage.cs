namespace Morvesk.Gallery;

/// <summary>The search for an opponent, from its beginning to the moment when somebody comes.</summary>
static class SearchPage
{
    public static void Build(Node page)
    {
        var column = page.Column(gap: 20);
        Add("Ranked", BattleKind.RANK_MATCHI, "MATCHING_LIMIT", 18);
        Add("Series", BattleKind.RANK_MATCHI, "MATCHING_NO_LIMIT", 74);
        Add("Alone", BattleKind.FREE_MATCHI, "MATCHING_ALONE", 1);
        Add("Found", BattleKind.FREE_MATCHI, "MATCHING_LIMIT", 12);

        void Add(string name, BattleKind kind, string note, int seconds) => column.DarkButton($"Button_{name}", name, "", () => Show(page, name, kind, note, seconds), width: 420);
    }

    static async Task Show(Node page, string name, BattleKind kind, string note, int seconds)
    {
        var stage = page.Stage;
        stage.DATA.pc = new() { rank = name == "Series" ? 3 : 5, rank_point = 442, ranking = 38, bp = 1250, tutorial_id = int.MaxValue };
        stage.DATA.MatchingResponse = new() { promotion = name == "Series" ? new() { clear_num = 3, condition_num = 2, condition = [1, 0, 0] } : null };
        var layer = new Node("Search", page.GetInParents<SceneBase>()!.Node).Fill();
        _ = new Canvas(layer) { Order = DrawingOrder.LockMask - 1 };
        var backdrop = new Backdrop(layer, "", "ground-search");
        var view = new SearchView(layer, () =>
        {
            layer.Destroy();
            return Task.CompletedTask;
        });
        view.ShowStatus("MATCHING_SEARCH", note);
        view.ShowSeconds(seconds);
        await All(backdrop.Load(), view.Show(kind, stage.Data.Card.GetCardData(stage.SD.sd_Leader[0].card_id)!));
        backdrop.Node.Show();
        if (name != "Found")
            return;
        view.ShowStatus("MATCHING_END", "MATCHING_BEGINS");
        view.Reveal("Mei of Wu");
    }
}
