using Morvesk.Gallery;

namespace Morvesk.Tests;

/// <summary>Whole battles along the path that every move takes, reported to the real server.</summary>
public sealed class CrashingServerBattleTests : IDisposable
{
    const int Battles = 10;

    readonly RealServer server = new();
    readonly CrashingServerConnection connection;
    readonly RpcStage game;

    public CrashingServerBattleTests()
    {
        connection = new(server, new Random(1));
        game = new RpcStage(server.MasterData) { TapsRightButton = _ => true };
        game.Stage.Register(new HttpClient(connection));
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        game.Run(() => game.Stage.LogIn($"{Guid.NewGuid()}"));

        game.Stage.Assets.Source = new PlainEffects();
        game.Stage.Register<ITutorialManager>(new TutorialManager(game.Stage.Root));
        BattleStub.RegisterAll(game.Stage);
        game.Stage.Register<IBattleServer>(game.Stage.RPCBattle);
    }

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void However_often_the_server_dies_every_battle_brings_what_it_should()
    {
        const int WinPoints = 20, LossPoints = 5;

        connection.CrashChance = 0.1;
        var points = 0;
        for (var number = 0; number < Battles; number++)
        {
            server.Clock.Advance(TimeSpan.FromMinutes(1)); // battles that end any closer together bring nothing
            points += Fight() ? WinPoints : LossPoints;
            Assert.Equal((0, points), (game.DATA.cheat_detected, game.DATA.BattleResultInfo!.bp));
        }
        Assert.NotEqual(0, connection.CrashCount);
    }

    /// <returns>Whether the player has won.</returns>
    bool Fight()
    {
        var stage = game.Stage;
        stage.BattleSettings.Solo();
        (stage.BattleSettings.battle_type, stage.BattleSettings.deckplayer) = (BattleKind.FREE, game.DATA.user_decks![0].deck_id);
        game.Run(async () => await stage.RPCBattle.SingleBattleStart(stage.BattleSettings.deckplayer, game.DATA.practice_list![0].enemy_deck_id, 5, 11010));

        var node = new Node("Battle", stage.Root);
        var run = new BattleRun(node, game.DATA.battleinit!.WithAIForHumans(game.MasterData.sd_AIPattern[0]));
        _ = new AutomaticPlayer(node);
        stage.Clock.Scale = 60;
        game.Run(async () =>
        {
            await run.Load();
            run.Begin();
            await run.Play();
        });
        stage.Clock.Scale = 1;
        var isWon = stage.Get<GameManager>().battleResult;
        node.Destroy();
        return isWon;
    }
}
