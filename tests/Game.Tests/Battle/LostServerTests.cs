using Lib;
using Morvesk.Gallery;

namespace Morvesk.Tests;

/// <summary>Free battles whose server is away at the worst moments.</summary>
public sealed class LostServerTests : IDisposable
{
    const int WinPoints = 20, LossPoints = 5;

    static readonly (string Tap, string Next)[] MenuPath =
    [
        ("Button_Multi", "SceneHomeMulti"), ("Button_Freebattle", "SceneDeckSelect"), ("Button_Deck_10001", "SceneSelectLeader"),
        ("Button_Accept", "SceneSelectBoard"), ("Button_Ok", "SceneSelectBoardConfirm"),
    ];

    readonly BrokenConnection connection = new();
    readonly LaunchedGame game;

    public LostServerTests()
    {
        game = new() { Connection = connection, HasRealHome = true };
        connection.GetMethod = () => game.Calls.Last();
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        foreach (var (tap, next) in MenuPath)
        {
            game.Tap(tap);
            game.WaitFor(next);
        }
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_who_taps_twice_and_has_to_wait_begins_one_battle()
    {
        connection.BlockedMethod = "battle/singleBattleStart";
        game.Test.Tap("Button_Accept");
        game.Test.Tap("Button_Accept");
        game.RunUntil(() => game.Test.Texts.Contains("No connection"));
        connection.BlockedMethod = "";
        game.AnswerDialog("No connection", "Button_R");
        game.WaitFor("SceneGame");
        Assert.Single(connection.BlockedCalls);
    }

    [Fact]
    public void A_result_that_did_not_arrive_counts_at_the_next_login()
    {
        game.Tap("Button_Accept");
        game.WaitFor("SceneGame");
        _ = new AutomaticPlayer(game.Test.Screen!.Node);
        connection.BlockedMethod = "Battle/getBattleResultInfo";
        game.Stage.Clock.Scale = 30;
        game.RunUntil(() => game.Test.Texts.Contains("No connection"));
        game.Stage.Clock.Scale = 1;
        var points = game.Stage.Get<GameManager>().battleResult ? WinPoints : LossPoints;
        game.AnswerDialog("No connection", "Button_L");
        game.WaitFor("SceneTitle");

        connection.BlockedMethod = "";
        game.PlayTo("SceneHomeMyPage");
        Assert.Equal(points, game.Stage.DATA.pc!.bp);
    }

    /// <summary>Keeps one method of the server from ever being heard.</summary>
    sealed class BrokenConnection() : DelegatingHandler(new SocketsHttpHandler())
    {
        public Func<string> GetMethod { private get; set; } = () => "";

        public string BlockedMethod { private get; set; } = "";

        /// <summary>The calls that were held back, however often each was tried.</summary>
        public HashSet<string> BlockedCalls { get; } = [];

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            if (BlockedMethod.Length == 0 || GetMethod() != BlockedMethod)
                return base.SendAsync(request, cancellationToken);
            BlockedCalls.UnionWith(request.Content!.Headers.GetValues(JsonRPC.CallKeyHeader));
            throw new HttpRequestException("Nobody is there.");
        }
    }
}
