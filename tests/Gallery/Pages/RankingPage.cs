namespace Morvesk.Gallery;

/// <summary>The boards of the ranking, full, with the player in their middle, or empty.</summary>
static class RankingPage
{
    const int PlayerCount = 100, OwnRank = 38;

    static readonly string[] Names = ["Mei", "Old Crane", "Tarek", "Ironbell", "Sofia", "Nine Reeds", "Anouk", "<size=90>Wei", "諸葛亮", "Wwwwwwwwwwww"];

    public static void Build(Node page)
    {
        var column = page.Column(gap: 20);
        Open("Button_Full", "A hundred players", PlayerCount);
        Open("Button_Cards", "Cards", 40);
        Open("Button_Empty", "Nobody", 0);

        void Open(string button, string label, int count) => column.DarkButton(button, label, "", () =>
        {
            var stage = page.Stage;
            (stage.DATA.pc, stage.DATA.common!.uid) = (new() { rank = 5, tutorial_id = int.MaxValue }, $"{OwnRank}");
            (stage.CommonParams.RankingBackSceneName, stage.CommonParams.RankingBackMenuParams) = ("Ranking", null);
            stage.RankingData.SetDefault();
            foreach (var (category, position, version) in
                from category in Enumerable.Range(1, 5) from position in Enumerable.Range(1, 2) from version in Enumerable.Range(1, 2) select (category, position, version))
            {
                var ranksCards = category == 4 || button == "Button_Cards";
                RankingDetail[] rows = [.. Enumerable.Range(1, count).Select(rank => ranksCards ? Card(stage.SD, rank) : Player(rank))];
                stage.RankingData.historydata[stage.RankingData.config with { category = category, position = position, version = version }] =
                    new(1_796_101_200, 1_798_779_599, 1_798_050_000, OwnRank, count == 0 || ranksCards ? null : Player(OwnRank), rows);
            }
            stage.Instance<SceneManager>().SetScene(SceneName.SceneOtherRanking);
        }, width: 420);
    }

    static RankingDetail Player(int rank) => new(
        rank, rank == OwnRank ? "Liu" : Names[rank % Names.Length], $"{(3970 - rank * 31).FormatAmount()} pt", $"{rank}", Math.Max(1, 16 - rank / 3), 1 + rank % 24, 1 + rank % 14);

    static RankingDetail Card(DATAPOOL data, int rank)
    {
        var card = data.sd_Card[rank * 3 % data.sd_Card.Length];
        return new(rank, card.name, $"{(10000 - rank * 213) / 100m} %", cardid: card.ID);
    }
}
