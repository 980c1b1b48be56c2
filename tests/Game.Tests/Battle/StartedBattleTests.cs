using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Battles that the real server starts, as the menus ask for them.</summary>
public sealed class StartedBattleTests : IDisposable
{
    readonly PlayedServer server = new();
    readonly CallingStage game;

    public StartedBattleTests()
    {
        game = new CallingStage(server.MasterData);
        game.Stage.Put(new HttpClient());
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        game.Run(() => game.Stage.LogIn($"{Guid.NewGuid()}"));
    }

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_free_battle_is_fought_where_and_against_whom_the_player_chose()
    {
        var opponent = game.DATA.practice_list![0];
        var start = Start(BattleSettings.FREE, opponent.enemy_deck_id, 3, 11020);

        Assert.Equal((11020, 3, game.DATA.common!.uid), (start.stageId, start.boardId, start.uid));
        var battle = new QaGameManager(game, start);
        Assert.Equal(opponent.general_card_id, battle.data.players[battle.data.myActor.Reverse()].leader.sdata.ID);
        Assert.Equal(30, battle.data.players[battle.data.myActor].deck.Length);
    }

    [Theory]
    [InlineData(BattleSettings.FREE_MATCHI)]
    [InlineData(BattleSettings.RANK_MATCHI)]
    public void Where_nobody_came_the_server_chooses_everything(int kind)
    {
        var start = Start(kind, 0, 0, 0);
        Assert.Contains(new QaGameManager(game, start).data.players, player => player.aiPattern is not null);
    }

    battle_init_data Start(int kind, int opponent, int board, int stage)
    {
        var settings = game.Stage.BattleSettings;
        settings.Solo();
        settings.battle_type = kind;
        settings.deckplayer = game.DATA.user_decks![0].deck_id;
        game.Run(async () => await game.Stage.RPCBattle.SingleBattleStart(settings.deckplayer, opponent, board, stage));
        return game.DATA.battleinit!;
    }
}
