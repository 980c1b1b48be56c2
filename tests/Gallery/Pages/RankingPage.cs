namespace Morvesk.Gallery;

/// <summary>The boards of the ranking, full, with the player in their middle, or empty.</summary>
static class RankingPage
{
    const int Players = 100, Own = 38;

    static readonly string[] Names = ["Mei", "Old Crane", "Tarek", "Ironbell", "Sofia", "Nine Reeds", "Anouk", "<size=90>Wei", "諸葛亮", "Wwwwwwwwwwww"];

    public static void Build(Node page)
    {
        var column = page.Column(gap: 20);
        Open("Button_Full", "A hundred players", Players);
        Open("Button_Cards", "Cards", 40);
        Open("Button_Empty", "Nobody", 0);

        void Open(string button, string label, int count) => column.DarkButton(button, label, "", () =>
        {
            var stage = page.Stage;
            (stage.DATA.pc, stage.DATA.common!.uid) = (new() { rank = 5, tutorial_id = int.MaxValue }, $"{Own}");
            (stage.CommonParams.RankingBackSceneName, stage.CommonParams.RankingBackMenuParams) = ("Ranking", null);
            stage.RankingData.SetDefault();
            foreach (var (category, position, version) in
                from category in Enumerable.Range(1, 5) from position in Enumerable.Range(1, 2) from version in Enumerable.Range(1, 2) select (category, position, version))
            {
                var isCards = category == 4 || button == "Button_Cards";
                RankingDetail[] rows = [.. Enumerable.Range(1, count).Select(place => isCards ? Card(stage.SD, place) : Player(place))];
                stage.RankingData.historydata[stage.RankingData.config with { category = category, position = position, version = version }] =
                    new(1_796_101_200, 1_798_779_599, 1_798_050_000, Own, count == 0 || isCards ? null : Player(Own), rows);
            }
            stage.Instance<SceneManager>().SetScene(SceneName.SceneOtherRanking);
        }, width: 420);
    }

    static RankingDetail Player(int place) => new(
        place, place == Own ? "Liu" : Names[place % Names.Length], $"{(3970 - place * 31).Grouped()} pt", $"{place}", Math.Max(1, 16 - place / 3), 1 + place % 24, 1 + place % 14);

    static RankingDetail Card(DATAPOOL data, int place)
    {
        var card = data.sd_Card[place * 3 % data.sd_Card.Length];
        return new(place, card.name, $"{(10000 - place * 213) / 100m} %", cardid: card.ID);
    }
}
