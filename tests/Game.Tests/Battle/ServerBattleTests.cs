using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Battles as the real server starts, judges and books them.</summary>
public sealed class ServerBattleTests : IDisposable
{
    readonly RealServer server = new();
    readonly string uuid = $"{Guid.NewGuid()}";
    readonly RpcStage game;

    public ServerBattleTests()
    {
        game = new RpcStage(server.MasterData);
        game.Stage.Register(new HttpClient());
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        LogIn();
    }

    DATAPOOL DATA => game.DATA;
    RPCBattle RPCBattle => game.Stage.RPCBattle;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_free_battle_is_fought_where_and_against_whom_the_player_chose()
    {
        var opponent = DATA.practice_list![0];
        var start = StartBattle(BattleKind.FREE, opponent.enemy_deck_id, board: 3, stage: 11020);

        Assert.Equal((11020, 3, DATA.common!.uid), (start.stageId, start.boardId, start.uid));
        var data = new SimulatedBattle(game, start).Game.data;
        Assert.Equal(opponent.general_card_id, data.players[data.myActor.Reverse()].leader.sdata.ID);
        Assert.Equal(30, data.players[data.myActor].deck.Length);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void An_honest_battle_is_believed_however_late_its_turns_are_reported(int delay)
    {
        for (var i = 0; i < 5; i++)
        {
            var battle = new SimulatedBattle(game, StartBattle());
            var countdown = int.MaxValue;
            while (!battle.IsOver)
            {
                countdown = battle.Step() ? delay : countdown - 1;
                if (countdown <= 0)
                {
                    Report(battle);
                    countdown = int.MaxValue;
                }
            }
            Assert.Equal(battle.IsWon, SubmitResult(battle));
        }
    }

    public static TheoryData<string, Func<ReportOperation[], Actor, IEnumerable<ReportOperation>>> Cheats => new()
    {
        { "a move to another cell", (log, computer) => log.Select(entry => entry.op == (int)OP_TYPE.MOVE ? Change(entry) : entry) },
        { "a card that was never played", (log, computer) => log.Except([log.First(entry => entry.op == (int)OP_TYPE.USE_CARD)]) },
        { "a computer that only ends its turns", (log, computer) => log.Where(entry => entry.op is (int)OP_TYPE.TURN_END or > (int)OP_TYPE.BOUNCE or <= (int)OP_TYPE.MARIGAN or (int)OP_TYPE.TURN_START) },
        { "a computer that gives up", (log, computer) => [.. log.Take(20), new(new OpRetire(computer, 0))] },
        { "an opponent who is gone", (log, computer) => [.. log.Take(20), new(new OpNetworkResult())] },
    };

    [Theory]
    [MemberData(nameof(Cheats))]
    public void A_player_who_lies_loses(string cheat, Func<ReportOperation[], Actor, IEnumerable<ReportOperation>> falsify)
    {
        var battle = SimulatedBattle.Find(game, StartBattle(BattleKind.RANK_MATCHI, 0, 0, 0), battle => battle.IsWon);
        var report = battle.Game.Report();
        report.operations = [.. falsify(report.operations, battle.Me.Reverse())];
        Report(battle.Id, report);
        Assert.True(DATA.cheat_detected == 1, cheat);

        RequestResult(battle);
        Assert.Equal((1, 0, 0), (DATA.cheat_detected, DATA.BattleResultInfo!.bp, DATA.BattleResultInfo.winning_num));
    }

    [Fact]
    public void Nobody_exchanges_cards_before_the_computer()
    {
        var battle = new SimulatedBattle(game, StartBattle());
        battle.Game.GameStart();
        var me = battle.Game.data.players[battle.Me].uid;
        foreach (var operation in (OpBase[])[new OpOpeningEnd(me), new OpMariganReady(me), new OpMarigan([], me)])
            battle.Post(operation);
        Report(battle.Id, battle.Game.Report());
        Assert.Equal(1, DATA.cheat_detected);
    }

    [Fact]
    public void A_battle_counts_once_however_often_it_is_reported()
    {
        var battle = SimulatedBattle.Find(game, StartBattle(), battle => battle.IsWon);
        var report = battle.Game.Report();
        var results = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            Report(battle.Id, report);
            RequestResult(battle);
            results.Add(Json.Write(DATA.BattleResultInfo!) + Json.Write(DATA.advanced_missions!) + Json.Write(DATA.practice_new_ids!));
        }
        Assert.Single(results.Distinct());
        Assert.Equal(20, GetBattlePoints());
    }

    [Fact]
    public void Victories_raise_the_rank_and_a_won_series_raises_the_tier()
    {
        for (var victory = 1; victory <= 23; victory++)
        {
            Fight(BattleKind.RANK_MATCHI, battle => battle.IsWon);
            var (result, series) = (DATA.BattleResultInfo!, DATA.BattleResultInfo!.promotions!);
            game.Run(async () => await game.Stage.RPCPc.HomeIndex());
            var (pc, expected) = (DATA.pc!, victory);
            switch (expected)
            {
                case 7:
                    Assert.Equal(("up", 2, 100, 7), (result.examination, pc.rank, pc.rank_point, result.winning_num));
                    break;
                case 21:
                    Assert.Equal((3, 300, 295, 300), (pc.rank, pc.rank_point, result.before, result.after));
                    Assert.Equal(("0 0 0", 0, 3, 2), (string.Join(' ', series.condition), series.result, series.clear_num, series.condition_num));
                    Assert.Equal((3, 0), (pc.rank_promotion!.clear_num, pc.rank_promotion.battle_num));
                    break;
                case 22:
                    Assert.Equal(("1 0 0", 0), (string.Join(' ', series.condition), series.result));
                    break;
                case 23:
                    Assert.Equal(("1 1 0", 1), (string.Join(' ', series.condition), series.result));
                    Assert.Equal((4, 300, 460), (pc.rank, pc.rank_point, pc.bp));
                    Assert.Null(pc.rank_promotion);
                    break;
            }
        }
    }

    [Fact]
    public void Only_one_victory_a_minute_earns_points_but_every_defeat_costs_some()
    {
        Fight(BattleKind.RANK_MATCHI, battle => battle.IsWon);
        FightInSameMinute(battle => battle.IsWon);
        Assert.Equal((10, 10, 2), (DATA.BattleResultInfo!.before, DATA.BattleResultInfo.after, DATA.BattleResultInfo.winning_num));
        FightInSameMinute(battle => !battle.IsWon);
        Assert.Equal((10, 5), (DATA.BattleResultInfo.before, DATA.BattleResultInfo.after));
        Assert.Equal(20, GetBattlePoints());

        void FightInSameMinute(Func<SimulatedBattle, bool> condition)
        {
            var battle = SimulatedBattle.Find(game, StartBattle(BattleKind.RANK_MATCHI, 0, 0, 0), condition);
            server.Clock.Advance(TimeSpan.FromMinutes(-1));
            Report(battle);
            RequestResult(battle);
        }
    }

    [Fact]
    public void A_clock_that_was_ahead_stops_no_progress()
    {
        server.Clock.Advance(TimeSpan.FromHours(2));
        Fight(BattleKind.RANK_MATCHI, battle => battle.IsWon);
        server.Clock.Advance(TimeSpan.FromHours(-2));
        Fight(BattleKind.RANK_MATCHI, battle => battle.IsWon);
        Assert.Equal((10, 25, 40), (DATA.BattleResultInfo!.before, DATA.BattleResultInfo.after, DATA.BattleResultInfo.bp));
    }

    [Fact]
    public void Missions_count_what_was_done_in_a_lost_battle_but_nothing_in_one_that_was_given_up()
    {
        const int FightOne = 101, WinTwo = 102, BeatUnits = 221;

        var start = StartBattle();
        var battle = new SimulatedBattle(game, start);
        battle.Step();
        battle.Post(new OpRetire(battle.Me, 0));
        Report(battle);
        RequestResult(battle);
        Assert.Empty(DATA.advanced_missions!);
        Assert.Equal((0, 0), (GetBattlePoints(), GetProgress(BeatUnits)));

        Fight(BattleKind.FREE, battle => !battle.IsWon && battle.Stats.d == 12, passiveAfterKills: 12);
        Assert.True(DATA.advanced_missions!.Single(mission => mission.mission_id == FightOne).is_achieved);
        Assert.DoesNotContain(DATA.advanced_missions!, mission => mission.mission_id == WinTwo);
        Assert.Equal((5, 1, 0, 12), (GetBattlePoints(), GetProgress(FightOne), GetProgress(WinTwo), GetProgress(BeatUnits)));
    }

    [Fact]
    public void The_battle_that_reaches_a_goal_of_points_says_so_and_the_next_one_does_not()
    {
        const int HundredInMonth = 401;

        server.SetMonthlyPoints(80);
        Fight(BattleKind.FREE, battle => battle.IsWon);
        Assert.True(DATA.advanced_missions!.Single(mission => mission.mission_id == HundredInMonth).is_achieved);
        Fight(BattleKind.FREE, battle => battle.IsWon);
        Assert.DoesNotContain(DATA.advanced_missions!, mission => mission.mission_id == HundredInMonth);
    }

    [Fact]
    public void A_player_who_beats_an_opponent_meets_a_harder_one()
    {
        const int Easy = 1000011, Ordinary = 1000012;

        Fight(BattleKind.FREE, battle => battle.IsWon);
        Assert.Equal([Ordinary], DATA.practice_new_ids!);
        Assert.Equal(1, FindNewFlag(Ordinary));

        Fight(BattleKind.FREE, battle => battle.IsWon);
        Assert.Empty(DATA.practice_new_ids!);
        Assert.Equal((0, 1), (FindNewFlag(Easy), FindNewFlag(Ordinary)));

        StartBattle(BattleKind.FREE, Ordinary);
        Assert.Equal(0, FindNewFlag(Ordinary));

        int? FindNewFlag(int opponent) => DATA.practice_list!.FirstOrDefault(open => open.enemy_deck_id == opponent)?.new_flg;
    }

    [Fact]
    public void A_battle_goes_on_when_the_server_comes_back()
    {
        var battle = new SimulatedBattle(game, StartBattle());
        while (battle.Game.data.currentTurn < 5)
            if (battle.Step())
                Report(battle);

        server.Stop();
        server.Start();
        while (!battle.IsOver)
            if (battle.Step())
                Report(battle);
        Assert.Equal(battle.IsWon, SubmitResult(battle));
    }

    [Fact]
    public void A_ranked_battle_that_is_left_for_good_is_lost_once()
    {
        for (var victory = 0; victory < 3; victory++)
            Fight(BattleKind.RANK_MATCHI, battle => battle.IsWon);
        StartBattle(BattleKind.RANK_MATCHI, 0, 0, 0);
        for (var login = 0; login < 3; login++)
        {
            LogIn();
            Assert.Equal(35, DATA.pc!.rank_point);
        }
    }

    void LogIn() => game.Run(() => game.Stage.LogIn(uuid));

    battle_init_data StartBattle(BattleKind kind = BattleKind.FREE, int opponent = 1000011, int board = 5, int stage = 11010)
    {
        server.Clock.Advance(TimeSpan.FromMinutes(1)); // battles that end any closer together bring nothing
        var settings = game.Stage.BattleSettings;
        settings.Solo();
        settings.battle_type = kind;
        settings.deckplayer = DATA.user_decks![0].deck_id;
        game.Run(async () => await RPCBattle.SingleBattleStart(settings.deckplayer, opponent, board, stage));
        return DATA.battleinit!;
    }

    /// <summary>Fights the first possible battle that goes as the test needs it, and asks for its result.</summary>
    void Fight(BattleKind kind, Func<SimulatedBattle, bool> condition, int passiveAfterKills = int.MaxValue)
    {
        var start = kind == BattleKind.FREE ? StartBattle() : StartBattle(kind, 0, 0, 0);
        var battle = SimulatedBattle.Find(game, start, condition, passiveAfterKills);
        Report(battle);
        RequestResult(battle);
    }

    int GetBattlePoints()
    {
        game.Run(async () => await game.Stage.RPCPc.HomeIndex());
        return DATA.pc!.bp;
    }

    int GetProgress(int mission)
    {
        game.Run(async () => await game.Stage.RPCs.MissionListAsync());
        return DATA.mission!.cyclic.Concat(DATA.mission.achievements).First(detail => detail.mission_id == mission).progress;
    }

    void Report(string battle, ReportLog report) =>
        game.Run(async () => await game.Stage.RPCClient.Request("Battle/turnend", new RPCBattle.TurnEndParam { battleId = battle, report = report }));

    void Report(SimulatedBattle battle)
    {
        game.Run(() => RPCBattle.TurnEndLog(battle.Game));
        Assert.Equal(0, DATA.cheat_detected);
    }

    /// <returns>Whether the server has seen a victory.</returns>
    bool SubmitResult(SimulatedBattle battle)
    {
        Report(battle);
        var points = DATA.pc!.bp;
        RequestResult(battle);
        return DATA.BattleResultInfo!.bp - points == 20;
    }

    void RequestResult(SimulatedBattle battle) => game.Run(() => RPCBattle.BattleResult(battle.Id, 0, 0, "won", "", new(), [], 0, 0));

    static ReportOperation Change(ReportOperation move)
    {
        var changed = (OpMove)move.Deserialize();
        changed.p.x = changed.p.x == 0 ? 1 : 0;
        return new(changed);
    }
}
