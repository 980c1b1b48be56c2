using Morvesk.Gallery;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>Two players meet on the real server and fight, each along the whole path of their own game.</summary>
public sealed class DuelTests : IDisposable
{
    readonly RealServer server = new();
    readonly RpcStage anna;
    readonly string uuid = $"{Guid.NewGuid()}";
    RpcStage bert;
    string room = "";

    public DuelTests() => (anna, bert) = (LogIn($"{Guid.NewGuid()}"), LogIn(uuid));

    public void Dispose()
    {
        anna.Dispose();
        bert.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_ranked_battle_counts_for_both_players()
    {
        Begin(BattleKind.RANK_MATCHI);
        var fights = new[] { Fight(anna), Fight(bert) };
        RunUntil(() => fights.All(fight => fight.IsCompleted));

        var hasAnnaWon = anna.Stage.Get<GameManager>().battleResult;
        var (winner, loser) = hasAnnaWon ? (anna, bert) : (bert, anna);
        Assert.False(loser.Stage.Get<GameManager>().battleResult);
        Assert.Equal(winner.Stage.Get<GameManager>().game.GameHash(), loser.Stage.Get<GameManager>().game.GameHash());
        Assert.Equal((0, 20, 30, 1), GetResult(winner));
        Assert.Equal((0, 0, 10, 0), GetResult(loser));

        // Each earns them with their own leader.
        foreach (var (game, other, points) in new[] { (winner, loser, 30), (loser, winner, 10) })
        {
            Run(game, async () => await game.Stage.RPCs.GetProfile());
            Assert.Equal((points, 0), (game.Stage.RPCPc.GetBattlePoint(GetLeader(game)), game.Stage.RPCPc.GetBattlePoint(GetLeader(other))));
        }

        Run(winner, async () => await winner.Stage.RPCPc.GetFollowList());
        Assert.Equal(loser.DATA.common!.uid, Assert.Single(winner.DATA.opponent_history!).uid);
    }

    [Fact]
    public void A_player_who_gives_up_gets_nothing_and_a_winner_who_never_asks_has_still_won()
    {
        Begin(BattleKind.FREE_MATCHI);
        _ = Fight(bert);
        var fight = Fight(anna);
        RunUntil(() => anna.Stage.Get<GameManager>().game.data.currentTurn > 1);
        bert.Stage.Register<IBattleServer>(new NullBattleServer());
        anna.Stage.Run(() =>
        {
            anna.Stage.Get<BattleOperationCore>().OperationCore(new OpRetire(anna.Stage.Get<GameManager>().game.data.myActor, 0));
            return Task.CompletedTask;
        });
        RunUntil(() => fight.IsCompleted);
        Assert.Equal((0, 0, 0, 0), GetResult(anna));
        Run(bert, async () => await bert.Stage.RPCPc.HomeIndex());
        Run(bert, async () => await bert.Stage.RPCs.GetProfile());
        Assert.Equal((20, 1), (bert.DATA.pc!.bp, bert.Stage.RPCPc.GetPlayerMatchWin()));
    }

    [Fact]
    public void A_player_who_closes_the_game_finds_the_battle_lost()
    {
        MatchPlayers(BattleKind.RANK_MATCHI); // as equals, or they would have to wait for each other
        server.SetRank(anna.DATA.common!.uid, rank: 2, points: 150);
        server.SetRank(bert.DATA.common!.uid, rank: 9, points: 850);
        Begin();
        _ = Fight(bert);
        var fight = Fight(anna);
        RunUntil(() => anna.Stage.Get<GameManager>().game.data.currentTurn > 4);
        bert.Dispose();
        bert = LogIn(uuid);
        RunUntil(() => fight.IsCompleted);

        Assert.Equal((LastBattle.Lost, 841, 0), VisitHome(bert));
        Assert.Equal((LastBattle.Won, 184, 30), VisitHome(anna)); // 20 points, and 2 for each of 7 ranks
    }

    [Fact]
    public void A_player_who_reports_a_different_battle_loses()
    {
        Begin(BattleKind.RANK_MATCHI);
        var fights = new[] { Fight(anna), Fight(bert) };
        RunUntil(() => anna.Stage.Get<GameManager>().game.data.currentTurn > 1);

        var battle = anna.Stage.Get<GameManager>().game;
        var report = new ReportLog([battle.GetAllOperations()[^1]], "a hash of her own", 1, []);
        Run(anna, async () => await anna.Stage.RPCClient.Request("Battle/turnend", new RPCBattle.TurnEndParam { battleId = battle.data.battleId, report = report }));
        Assert.Equal(1, anna.DATA.cheat_detected);

        RunUntil(() => fights.All(fight => fight.IsCompleted));
        Assert.Equal(ResultCode.Cheat, bert.Stage.Get<GameManager>().game.data.resultCode);
        Assert.Equal((0, 20, 30, 1), GetResult(bert));
        Assert.Equal((0, 0, 0, 0), GetResult(anna));
    }

    [Fact]
    public void A_battle_interrupted_by_a_server_restart_does_not_count()
    {
        Begin(BattleKind.RANK_MATCHI);
        Assert.Equal(anna.DATA.battleinit!.battleId, bert.DATA.battleinit!.battleId);
        Assert.Equal(anna.DATA.common!.uid, anna.DATA.battleinit.uid);

        server.Stop();
        server.Start();
        foreach (var game in new[] { anna, bert })
        {
            var hasResult = true;
            Run(game, async () => hasResult = await game.Stage.RPCBattle.BattleResult(
                game.DATA.battleinit!.battleId, BattleKind.RANK_MATCHI, 0, "won", "", new(), [], 0, 0));
            Assert.False(hasResult);
            Assert.Equal((LastBattle.Void, 0, 0), VisitHome(game));
        }
    }

    [Fact]
    public void A_full_disk_costs_nobody_a_victory()
    {
        MatchPlayers(BattleKind.RANK_MATCHI);
        server.SimulateFullDisk();
        Assert.ThrowsAny<Failure>(Begin);
        Assert.Equal((null, null), (anna.DATA.battleinit, bert.DATA.battleinit));
        server.EndFullDisk();
        Begin();

        server.SimulateFullDisk();
        RpcStage[] games = [anna, bert];
        foreach (var game in games)
            game.TapsRightButton = _ => true; // tries again
        var fights = Array.ConvertAll(games, Fight);
        RunUntil(() => games.All(game => game.Notices.Count(notice => notice == "SERVER_ERROR") > 1));
        server.EndFullDisk();
        RunUntil(() => fights.All(fight => fight.IsCompleted));
        Assert.Equal([(LastBattle.Lost, 0, 10), (LastBattle.Won, 20, 30)], games.Select(VisitHome).Order());
    }

    [Theory]
    [InlineData("10999")] // nobody's, or somebody else's
    [InlineData("not a number")]
    public void Nobody_fights_with_a_deck_that_they_do_not_own_and_both_can_try_again(string deck)
    {
        MatchPlayers(BattleKind.FREE_MATCHI);
        var rooms = bert.Stage.Instance<RoomServiceManager>();
        var own = $"{rooms.Player().Deck}";
        rooms.SetPlayerProperty("deck", deck);
        RunUntil(() => anna.Stage.Instance<RoomServiceManager>().GetPPlayerInfos() is [_, var other] && other.Deck != int.Parse(own));
        Assert.ThrowsAny<Failure>(Begin);
        Assert.Equal((null, null), (anna.DATA.battleinit, bert.DATA.battleinit));

        rooms.SetPlayerProperty("deck", own);
        RunUntil(() => anna.Stage.Instance<RoomServiceManager>().GetPPlayerInfos()[^1].Deck == int.Parse(own));
        Begin();
        Assert.Equal(anna.DATA.battleinit!.battleId, bert.DATA.battleinit!.battleId);
    }

    [Fact]
    public void Nobody_speaks_for_the_other_players_leader()
    {
        var emotes = new List<string>();
        BattleStub.RegisterAll(bert.Stage, line => emotes.AddRange(line.StartsWith("EmotionManager.Play ") ? [line] : []));
        bert.Stage.Register<IBattleServer>(bert.Stage.RPCBattle);
        Begin(BattleKind.FREE_MATCHI);
        _ = (Fight(anna), Fight(bert));
        RunUntil(() => bert.Stage.Get<GameManager>().game.data.isGameStart);
        var (rooms, side) = (anna.Stage.Instance<RoomServiceManager>(), anna.Stage.Get<GameManager>().game.data.myActor);
        rooms.SendEmotion(1, "Emo_1", (int)side.Reverse(), 0, "");
        rooms.SendEmotion(1, "Emo_2", (int)side, 0, "");
        RunUntil(() => emotes.Count > 0);
        Assert.Equal($"EmotionManager.Play 1 Emo_2 {side} 0", emotes[0]);
    }

    (string LastBattle, int RankPoints, int BattlePoints) VisitHome(RpcStage game)
    {
        Run(game, async () => await game.Stage.RPCPc.HomeIndex());
        return (game.DATA.last_battle, game.DATA.pc!.rank_point, game.DATA.pc.bp);
    }

    static (int Before, int After, int BattlePoints, int Wins) GetResult(RpcStage game) =>
        game.DATA.BattleResultInfo is { } result ? (result.before, result.after, result.bp, result.winning_num) : default;

    /// <param name="uuid">Of the device.</param>
    RpcStage LogIn(string uuid)
    {
        var game = new RpcStage(server.MasterData);
        game.Stage.Register(new HttpClient());
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        game.Run(() => game.Stage.LogIn(uuid));

        game.Stage.Assets.Source = new PlainEffects();
        game.Stage.Register<ITutorialManager>(new TutorialManager(game.Stage.Root));
        BattleStub.RegisterAll(game.Stage);
        game.Stage.Register<IBattleServer>(game.Stage.RPCBattle);
        return game;
    }

    user_decks GetDeck(RpcStage game) => game.DATA.user_decks![game == anna ? 0 : 1];

    int GetLeader(RpcStage game) => GetDeck(game).general_card_id;

    /// <summary>Anna opens a room, and Bert finds her there.</summary>
    void MatchPlayers(BattleKind kind)
    {
        foreach (var game in new[] { anna, bert })
        {
            var (settings, rooms) = (game.Stage.BattleSettings, game.Stage.Instance<RoomServiceManager>());
            settings.Multi();
            (settings.battle_type, settings.deckplayer) = (kind, GetDeck(game).deck_id);
            Run(game, async () =>
            {
                await game.Stage.RPCBattle.MatchingAsync((MatchKind)kind, "");
                var setting = settings.CreateRoomServiceSetting();
                setting.playerValues["deck"] = $"{settings.deckplayer}";
                setting.roomId = game.DATA.MatchingResponse!.room_name.FirstOrDefault("");
                rooms.SetRoomServiceSetting(setting);
                room = (await (setting.roomId is "" ? rooms.CreateRoomAsync([]) : rooms.JoinRoomAsync())).Name;
            });
        }
    }

    void Begin(BattleKind kind)
    {
        MatchPlayers(kind);
        Begin();
    }

    /// <summary>Lets both ask for the start data as games do: at the same time.</summary>
    void Begin()
    {
        var waiting = anna.Stage.Begin(async () => await anna.Stage.RPCBattle.BattleStart(room));
        Run(bert, async () => await bert.Stage.RPCBattle.BattleStart(room));
        Run(anna, () => waiting);
    }

    /// <summary>Fights the battle of the room to its end.</summary>
    Task Fight(RpcStage game)
    {
        var node = new Node("Battle", game.Stage.Root);
        var run = new BattleRun(node, game.DATA.battleinit!.WithAIForHumans(game.MasterData.sd_AIPattern[0]));
        _ = new AutomaticPlayer(node);
        game.Stage.Clock.Scale = 60;
        return game.Stage.Begin(async () =>
        {
            await run.Load();
            run.Begin();
            await run.Play();
        });
    }

    void Run(RpcStage game, Func<Task> routine)
    {
        var task = game.Stage.Begin(routine);
        // Rooms have a few seconds to answer. The games' clocks run no faster than the real one, or these would pass at once.
        var frame = TimeSpan.FromMilliseconds(5);
        for (var wait = 0; !task.IsCompleted && wait < 10_000; wait++)
        {
            Thread.Sleep(frame);
            anna.RunFrame(frame);
            bert.RunFrame(frame);
        }
        task.GetAwaiter().GetResult();
    }

    void RunUntil(Func<bool> condition) => anna.RunUntil(() =>
    {
        bert.RunSeconds(0.1);
        return condition();
    });
}
