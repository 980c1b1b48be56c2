using Microsoft.Extensions.Time.Testing;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>
/// A ranked battle between two games on the real server. At some moment a connection, a window, both, or the server goes, or somebody gives up. All
/// clocks are stepped together.
/// </summary>
sealed class BrokenDuel : IDisposable
{
    const double Step = 0.1;

    readonly Random random;
    readonly FakeTimeProvider clock = new(DateTimeOffset.UtcNow);
    readonly RealServer server;
    readonly Player[] players;
    readonly List<string> journal = [];
    double now;

    public BrokenDuel(int seed)
    {
        random = new(seed);
        server = new(clock, seed % 2 == 0 ? "https" : "http");
        players = [new(this, "Anna"), new(this, "Bert")];
    }

    /// <summary>What has happened, for whoever must find out why.</summary>
    public string Journal => string.Join("\n", journal);

    public void Dispose()
    {
        foreach (var player in players)
            player.Close();
        server.Dispose();
    }

    /// <returns>For each player what they read last, and what the server says afterwards.</returns>
    public (string ShownResult, string ServerResult)[] Fight()
    {
        foreach (var player in players)
            player.Open();
        RunUntil(() => players.All(player => player.IsLoggedIn));
        StartBattle();
        var disruptions = Enumerable.Range(0, random.Next(1, 3)).Select(_ => (Time: now + random.NextDouble() * 40, Trigger: PickDisruption())).OrderBy(entry => entry.Time).ToList();
        for (var end = now + 260; now < end && !(disruptions.Count == 0 && players.All(player => player.ShownResult is not "")); Advance())
        {
            foreach (var (_, trigger) in disruptions.Where(entry => entry.Time <= now).ToArray())
                trigger();
            disruptions.RemoveAll(entry => entry.Time <= now);
        }
        Array.ForEach(players, player => player.GoHome());
        RunUntil(() => players.All(player => player.ServerResult is not ""));
        return [.. players.Select(player => (player.ShownResult, player.ServerResult))];
    }

    Action PickDisruption()
    {
        var victim = players[random.Next(2)];
        var seconds = random.Next(3) == 0 ? 1000 : random.Next(1, 120);
        return random.Next(6) switch
        {
            0 => () => victim.Disconnect(seconds),
            1 => () => Array.ForEach(players, player => player.Disconnect(random.Next(1, 120))),
            2 => () => victim.Close(random.Next(1, 120)),
            3 => () => Array.ForEach(players, player => player.Close(random.Next(1, 120))),
            4 => victim.GiveUp,
            _ => () =>
            {
                Log("The server dies");
                server.Stop();
                for (var end = now + random.Next(1, 60); now < end;)
                    Advance();
                server.Start();
                Log("The server is back");
            },
        };
    }

    void StartBattle()
    {
        foreach (var player in players)
            WaitFor(player.EnterRoom());
        WaitFor([.. players.Select(player => player.Begin())]);
        foreach (var player in players)
            player.Fight();
    }

    /// <summary>Time nearly stands still meanwhile: all of this must be done within a few seconds, and a busy machine answers late.</summary>
    void WaitFor(params Task[] tasks)
    {
        RunUntil(() =>
        {
            Thread.Sleep(20);
            return tasks.All(task => task.IsCompleted);
        }, step: 0);
        Task.WaitAll(tasks);
    }

    void RunUntil(Func<bool> condition, double step = Step)
    {
        for (var startTime = Environment.TickCount64; !condition(); Advance(step))
            if (Environment.TickCount64 - startTime > 60_000)
                throw new TimeoutException($"It did not happen.\n{Journal}");
    }

    /// <param name="step">Seconds of the server's clock.</param>
    void Advance(double step = Step)
    {
        now += step;
        clock.Advance(TimeSpan.FromSeconds(step));
        foreach (var player in players)
            player.Advance();
        Thread.Sleep(1); // the network takes its own time
    }

    void Log(string what) => journal.Add($"{now,6:0.0} {what}");

    sealed class Player(BrokenDuel duel, string name)
    {
        readonly string uuid = $"{Guid.NewGuid()}";
        RpcStage? game;
        double cutUntil, closedUntil;
        BreakableConnection? connection;
        Task login = Task.CompletedTask;
        string room = "";
        int screenIndex;
        bool goesHome;
        Routine? visit;

        /// <summary>What the player last read about the battle.</summary>
        public string ShownResult { get; private set; } = "";

        /// <summary>How the server has booked it; empty while the battle goes on.</summary>
        public string ServerResult { get; private set; } = "";

        public bool IsLoggedIn { get; private set; }

        bool IsCut => duel.now < cutUntil;

        Stage Stage => game!.Stage;

        public void Open()
        {
            game = new(duel.server.MasterData) { TapsRightButton = _ => true };
            Stage.CurrentServer.Set(new(duel.server.LineForFriends, IsBuiltIn: true));
            Stage.Register(new HttpClient(new Net(Stage.CurrentServer, () => IsCut)));
            Stage.DefineURL.GAMESERVER_URL = duel.server.Address;
            Stage.Instance<RoomServiceManager>().CreateClient = () => connection = new(new(Stage), () => IsCut);
            Stage.Assets.Source = new PlainEffects();
            Stage.Register<ITutorialManager>(new TutorialManager(Stage.Root));
            _ = new SceneManager(Stage.Root);
            BattleStub.RegisterAll(Stage);
            Stage.Register<IBattleServer>(Stage.RPCBattle);
            (screenIndex, IsLoggedIn, login) = (0, false, Stage.Begin(() => Stage.LogIn(uuid)));
        }

        public Task EnterRoom()
        {
            var (settings, rooms) = (Stage.BattleSettings, Stage.Instance<RoomServiceManager>());
            settings.Multi();
            (settings.battle_type, settings.deckplayer) = (BattleKind.RANK_MATCHI, game!.DATA.user_decks![0].deck_id);
            return Stage.Begin(async () =>
            {
                await Stage.RPCBattle.MatchingAsync(MatchKind.RANK_MATCHI, "");
                var setting = settings.CreateRoomServiceSetting();
                setting.playerValues["deck"] = $"{settings.deckplayer}";
                setting.roomId = game.DATA.MatchingResponse!.room_name.FirstOrDefault("");
                rooms.SetRoomServiceSetting(setting);
                room = (await (setting.roomId is "" ? rooms.CreateRoomAsync([]) : rooms.JoinRoomAsync())).Name;
            });
        }

        public Task Begin() => Stage.Begin(async () => await Stage.RPCBattle.BattleStart(room));

        public void Fight()
        {
            var node = new Node("Battle", Stage.Root);
            var run = new BattleRun(node, game!.DATA.battleinit!.WithAIForHumans(game.MasterData.sd_AIPattern[0]));
            _ = new AutomaticPlayer(node);
            Stage.Clock.Scale = 60;
            _ = Stage.Run(async () =>
            {
                await run.Load();
                run.Begin();
                await run.Play();
            });
        }

        public void Disconnect(double seconds)
        {
            duel.Log($"{name}'s connection is cut for {seconds} s");
            cutUntil = duel.now + seconds;
            connection?.Dispose();
        }

        public void GiveUp()
        {
            if (game is null || ShownResult is not "")
                return;
            duel.Log($"{name} gives up");
            Stage.Run(() =>
            {
                Stage.Get<BattleOperationCore>().OperationCore(new OpRetire(Stage.Get<GameManager>().game.data.myActor, 0));
                return Task.CompletedTask;
            });
        }

        public void Close(double seconds)
        {
            duel.Log($"{name} closes the window for {seconds} s");
            Close();
            closedUntil = duel.now + seconds;
        }

        public void Close()
        {
            game?.Dispose();
            (game, connection, visit, IsLoggedIn) = (null, null, null, false);
        }

        public void Advance()
        {
            if (game is null)
            {
                if (duel.now >= closedUntil)
                    Open();
                return;
            }
            game.RunSeconds(Step);
            if (!IsLoggedIn)
            {
                if (login.IsCompletedSuccessfully)
                    HandleLogin();
                else if (login.IsCompleted)
                    login = Stage.Begin(() => Stage.LogIn(uuid)); // nobody was there
                return;
            }
            if (goesHome && ServerResult is "" && visit is null or { IsDone: true })
                VisitHome();
            if (game.OpenedScreens.Count == screenIndex)
                return;
            var screen = game.OpenedScreens[screenIndex++].Trim();
            if (screen == SceneName.SceneGameResult)
                RecordResult(Stage.Get<GameManager>().battleResult ? LastBattle.Won : LastBattle.Lost, "as the result");
            else if (screen == SceneName.SceneHome)
                VisitHome();
        }

        /// <summary>Whatever is still open, the player hears at the next visit.</summary>
        public void GoHome() => (cutUntil, closedUntil, goesHome) = (0, 0, true);

        void HandleLogin()
        {
            IsLoggedIn = true;
            if (room is not "")
                VisitHome();
        }

        void VisitHome() => visit = Stage.Run(async () =>
        {
            await Stage.RPCPc.HomeIndex();
            if (ShownResult is "")
                RecordResult(game!.DATA.last_battle, "at home");
            if (goesHome)
                ServerResult = game!.DATA.last_battle;
        });

        void RecordResult(string result, string where)
        {
            duel.Log($"{name} reads \"{result}\" {where}");
            ShownResult = result;
        }
    }

    /// <summary>The way to the game server. While it is cut, nothing arrives.</summary>
    sealed class Net(CurrentServer server, Func<bool> isCut) : DelegatingHandler(new SocketsHttpHandler
    {
        SslOptions = { RemoteCertificateValidationCallback = server.ValidateCertificate },
    })
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            isCut() ? throw new HttpRequestException("Nobody is there.") : base.SendAsync(request, cancellationToken);
    }
}
