namespace Morvesk.Gallery;

/// <summary>All ways in which a battle can end, without the battle.</summary>
static class ResultsPage
{
    const int Private = 1, Officer = 2, RankBeforeSeries = 3, Master = 16, Opponent = 1000012;

    static readonly (string Name, bool IsWon, int Rank, BattleResultInfo Info, int[] NewOpponents)[] Endings =
    [
        ("Victory", true, Private, new(), [Opponent]),
        ("Defeat", false, Private, new(), []),
        ("Ranked", true, Private, new() { before = 25, after = 40, wsb = 5, winning_num = 3 }, []),
        ("Up", true, Private, new() { before = 85, after = 100, wsb = 5, examination = "up", winning_num = 7 }, []),
        ("Down", false, Officer, new() { before = 103, after = 98, examination = "down" }, []),
        ("Begins", true, RankBeforeSeries, new() { before = 295, after = 300, winning_num = 21, promotions = CreateSeries(0, 0, 0, 0) }, []),
        ("GoesOn", true, RankBeforeSeries, new() { before = 300, after = 300, promotions = CreateSeries(0, 1, 0, 0) }, []),
        ("Won", true, RankBeforeSeries, new() { before = 300, after = 300, promotions = CreateSeries(1, 1, 2, 1) }, []),
        ("Lost", false, RankBeforeSeries, new() { before = 300, after = 250, promotions = CreateSeries(2, 1, 2, 2) }, []),
        ("Master", true, Master, new() { before = 40, after = 50, master = 1 }, []),
        ("CutOff", false, Private, new(), []),
    ];

    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.DATA.pc = new() { tutorial_id = int.MaxValue, bp = 100 };
        foreach (var next in new[] { SceneName.SceneHome, SceneName.SceneMultiRoom })
            stage.Scenes.Define(next, static node => new Redirect(node, "Results"));
        var grid = page.Grid(270, 92, 2);
        foreach (var (i, (name, isWon, rank, info, opponents)) in Endings.Index())
        {
            info.bp = isWon ? 120 : 105;
            grid.DarkButton($"Button_{name}", name, "", () =>
            {
                stage.DATA.advanced_missions = [new() { mission_id = 201, progress = 1, is_achieved = true }, new() { mission_id = 101, progress = 1 }];
                var leader = stage.Data.Card.GetCardData(stage.SD.sd_Leader[i % stage.SD.sd_Leader.Length].card_id)!;
                var kind = name switch
                {
                    "Victory" or "Defeat" => BattleKind.FREE,
                    "CutOff" => BattleKind.ROOM_MATCHI,
                    _ => BattleKind.RANK_MATCHI,
                };
                stage.Instance<SceneManager>().SetScene(SceneName.SceneGameResult, new BattleOutcome(leader, isWon, kind, info, rank, 100, opponents));
            }, width: 260);
        }
    }

    static promotion CreateSeries(int result, params int[] condition) => new() { clear_num = 3, condition_num = 2, condition = condition, result = result };
}
