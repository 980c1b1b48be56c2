namespace Morvesk.Gallery;

/// <summary>A player's standing, in every possible situation.</summary>
static class RankPanelsPage
{
    const int Captain = 4, Master = 16;

    public static void Build(Node page)
    {
        var column = page.Column(gap: 20);
        Show(column, new() { rank = Captain, rank_point = 362 });
        Show(column, new() { rank = Captain, rank_point = 362, ranking = 1234 });
        Show(column, new() { rank = Captain, rank_promotion = new() { clear_num = 3, condition_num = 2, battle_num = 2, won_num = 1, status = [1, 0] } });
        Show(column, new() { rank = Captain, rank_promotion = new() { clear_num = 5, condition_num = 3, battle_num = 2, won_num = 1, status = [1, 0] } });
        Show(column, new() { rank = Master, master_ranking = 12, master_rank_diff = 340 });
        Show(column, new() { rank = Master, master_ranking_over = 1 });
    }

    static void Show(Node column, pc player) => new RankPanels(column.Box(302, 130).Board()).Show(player);
}
