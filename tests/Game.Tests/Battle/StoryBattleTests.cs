using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>The stories as the real server tells them, with battles that are really fought.</summary>
public sealed class StoryBattleTests : IDisposable
{
    const int Begin = 0, Continue = 1;

    readonly RealServer server = new();
    readonly RpcStage game;

    public StoryBattleTests()
    {
        game = new RpcStage(server.MasterData);
        game.Stage.Register(new HttpClient());
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        game.Run(() => game.Stage.LogIn($"{Guid.NewGuid()}"));
        game.Run(async () => await game.Stage.RPCStory.GetSingle(0));
    }

    DATAPOOL DATA => game.DATA;
    staticdata.SingleStage[] Stages => server.MasterData.sd_SingleStage;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_victory_counts_though_the_server_died_and_the_player_begins_the_stage_anew()
    {
        var stage = Stages.First(stage => stage.menu_type == StoryStageKind.Battle).ID;
        while (DATA.story_detail?.battle_data.ID != stage)
            Step(stage, DATA.story_detail is null ? Begin : Continue);
        Fight(stage);
        server.Stop();
        server.Start();

        var battle = DATA.story_detail.action_id;
        Step(stage, Begin);
        Assert.Equal(battle + 1, DATA.story_detail.action_id);
        while (!DATA.story_detail.end_flag)
            Step(stage, Continue);
        Step(stage, Begin);
        Assert.Equal(Stages.First(row => row.ID == stage).action_id[0], DATA.story_detail.action_id);
    }

    [Fact]
    public void Nobody_fights_a_battle_before_the_story_gets_there_or_with_another_leader()
    {
        var (stage, later) = (Stages.First(stage => stage.menu_type == StoryStageKind.Battle), Stages.Last(stage => stage.menu_type == StoryStageKind.Battle));
        game.AssertFails(async () => await Start(stage.ID));
        while (DATA.story_detail?.battle_data.ID != stage.ID)
            Step(stage.ID, DATA.story_detail is null ? Begin : Continue);

        game.AssertFails(async () => await Start(later.ID));
        game.AssertFails(async () => await Start(stage.ID, DATA.user_decks!.First(deck => deck.general_card_id != stage.leader_id).deck_id));
        game.AssertFails(async () => await game.Stage.RPCStory.GetProceedStory(stage.ID, Continue));
        game.Run(async () => await Start(stage.ID));
    }

    void Step(int stage, int action) => game.Run(async () => await game.Stage.RPCStory.GetProceedStory(stage, action));

    void Fight(int stage)
    {
        server.Clock.Advance(TimeSpan.FromMinutes(1)); // battles that end any closer together bring nothing
        game.Run(async () => await Start(stage));
        var points = DATA.pc!.bp;
        var battle = SimulatedBattle.Find(game, DATA.battleinit!, battle => battle.IsWon);
        game.Run(() => game.Stage.RPCBattle.TurnEndLog(battle.Game));
        game.Run(() => game.Stage.RPCBattle.BattleResult(battle.Id, BattleKind.STORY, 0, "won", "", new(), [], 0, 0));
        Assert.Equal((0, points + 20), (DATA.cheat_detected, DATA.BattleResultInfo!.bp));
    }

    Routine Start(int stage, int deck = 0)
    {
        var leader = Stages.First(row => row.ID == stage).leader_id;
        return game.Stage.RPCBattle.StoryBattleStart(deck != 0 ? deck : DATA.user_decks!.First(own => own.general_card_id == leader).deck_id, stage);
    }
}
