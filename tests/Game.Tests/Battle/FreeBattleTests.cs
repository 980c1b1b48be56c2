using Morvesk.Gallery;

namespace Morvesk.Tests;

/// <summary>From the menu into a battle on the real server, and home again.</summary>
public sealed class FreeBattleTests : IDisposable
{
    readonly LaunchedGame game = new() { HasHome = true };

    public void Dispose() => game.Dispose();

    [Fact]
    public void One_tap_leads_into_a_battle_whose_end_leads_home()
    {
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        game.Tap("Button_Multi");
        game.Tap("Button_Freebattle");
        game.WaitFor("SceneGame");

        _ = new AutomaticPlayer(game.Test.Screen!.Node);
        game.Stage.Clock.Scale = 30;
        game.WaitFor("SceneHomeMulti");

        Assert.Equal(0, game.Stage.DATA.cheat_detected);
        Assert.NotEqual(0, game.Stage.DATA.BattleResultInfo!.bp);
    }
}
