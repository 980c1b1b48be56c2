namespace Morvesk.Server.Tests;

public sealed class TutorialTests : RunningServer
{
    protected override int FirstTutorialStep => TutorialStep.INIT_DOWNLOAD;

    int Step => Game.Pool.pc!.tutorial_id;

    [Fact]
    public async Task A_new_player_takes_one_step_after_another_and_the_packs_are_one_of_them()
    {
        await Game.Start();
        List<int> steps = [Step];
        foreach (var step in (int[])[0, 100])
            await Report(step);

        Assert.Equal("ERR_TUTORIAL", await Game.CallAndGetError("Tutorial/next", new { tstep = 300 }));
        await Game.Call("Shop/buyShopGoods", new { shop_item_id = TestContent.DrumPack, cost_type = TestContent.Copper, cost_idx = 0, buy_item_num = 1 });
        steps.Add(Step);
        foreach (var step in (int[])[301, 320, 330, 400, 401, 402])
            await Report(step);

        Assert.Equal([0, 100, 300, 301, 320, 330, 400, 401, 402, 403], steps);
        await Game.Call("Present/getUserPresentList");
        Assert.Equal((ItemKind.PackTickets, 10), Game.Pool.user_present!.Select(present => (present.item_type, present.item_num)).First());

        async Task Report(int step)
        {
            await Game.Call("Tutorial/next", new { tstep = step });
            steps.Add(Step);
        }
    }

    [Theory]
    [InlineData("http://127.0.0.1:0", TutorialStep.INPUT_NAME)]
    [InlineData("http://127.0.0.1:0;https://127.0.0.1:0", TutorialStep.INIT_DOWNLOAD)] // friends use the other one
    public async Task The_second_player_is_a_friend_unless_friends_have_an_address_of_their_own(string addresses, int step)
    {
        await Server.DisposeAsync();
        await StartServer(addresses);
        using var first = new ScriptedGame(Server.LocalAddress);
        using var second = new ScriptedGame(Server.LocalAddress);
        await first.Start();
        await second.Start();
        Assert.Equal((TutorialStep.INIT_DOWNLOAD, step), (first.Pool.pc!.tutorial_id, second.Pool.pc!.tutorial_id));
    }

    [Fact]
    public async Task A_player_who_starts_anew_alone_gets_the_lessons_again()
    {
        await Game.Start();
        await Server.DisposeAsync();
        await StartServer("http://127.0.0.1:0");
        using var newGame = new ScriptedGame(Server.LocalAddress);
        await newGame.Start();
        Assert.Equal(TutorialStep.INIT_DOWNLOAD, newGame.Pool.pc!.tutorial_id);
    }

    [Theory]
    [InlineData(0, null)]
    [InlineData(300, "ERR_TUTORIAL")]
    [InlineData(402, "ERR_TUTORIAL")]
    public async Task Steps_may_be_reported_again_but_not_skipped(int step, string? refusal)
    {
        await Game.Start();
        await Game.Call("Tutorial/next", new { tstep = 0 });
        Assert.Equal(refusal, await Game.CallAndGetError("Tutorial/next", new { tstep = step }));
        Assert.Equal(TutorialStep.BATTLE_1ST_STEP, Step);
    }

    [Fact]
    public async Task Each_page_is_read_once()
    {
        await Game.Start();
        Assert.Empty(Game.Pool.pc!.tips_read!);
        for (var i = 0; i < 2; i++)
            await Game.Call("Tutorial/makeTipsRead", new { tips_id = TipsPage.TIPS_SHOP });
        Assert.Equal([TipsPage.TIPS_SHOP], Game.Pool.pc.tips_read!);
        Assert.Equal("ERR_TUTORIAL", await Game.CallAndGetError("Tutorial/makeTipsRead", new { tips_id = 7 }));
    }
}
