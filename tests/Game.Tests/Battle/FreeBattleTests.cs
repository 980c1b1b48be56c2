using Morvesk.Gallery;

namespace Morvesk.Tests;

/// <summary>From the menu into a battle on the real server, and home again.</summary>
public sealed class FreeBattleTests : IDisposable
{
    static readonly (string Tap, string Next)[] MenuPath =
    [
        ("Button_Freebattle", "SceneDeckSelect"), ("Button_Deck_10001", "SceneSelectLeader"), ("Button_Accept", "SceneSelectBoard"),
        ("Button_M", "SceneSelectBoard"), ("Button_D3", "SceneSelectBoard"), ("Button_Ok", "SceneSelectBoardConfirm"), ("Button_Accept", "SceneGame"),
    ];

    readonly LaunchedGame game = new() { HasRealHome = true };

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_few_taps_start_a_battle_that_ends_back_home()
    {
        Begin();
        // The player leads Xiang Yu, so Yu Ji is offered first, whose hardest deck is played steadily, and as well as it can be.
        var start = game.Stage.DATA.battleinit!;
        Assert.Equal((4, 12), (start.boardId, start.decks.Max(side => side.ai)));

        _ = new AutomaticPlayer(game.Test.Screen!.Node);
        game.Stage.Clock.Scale = 30;
        game.WaitFor("SceneMissionProgress");
        Assert.Equal(0, game.Stage.DATA.cheat_detected);
        Assert.NotEqual(0, game.Stage.DATA.BattleResultInfo!.bp);

        game.Stage.Clock.Scale = 1;
        while (game.Test.Screen!.SceneID == "SceneMissionProgress")
        {
            game.Tap("Button_Close");
            game.Test.RunFrames(30);
        }
        game.Tap("LeftButton");
        game.WaitFor("SceneDeckSelect");
        game.Tap("Button_Close");
        game.Tap("RightButton");
        game.WaitFor("SceneHomeMulti");
    }

    [Fact]
    public void A_player_who_closes_the_game_in_the_middle_is_told_that_the_battle_is_over()
    {
        Begin();
        game.Launch();
        game.RunUntil(() => game.Test.Texts.Contains("Your last battle was cut short. It does not count."), act: true);
        game.PlayTo("SceneHomeMyPage");
        Assert.False(game.Stage.LocalStore.IsBattle);
    }

    void Begin()
    {
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        game.Tap("Button_Multi");
        foreach (var (tap, next) in MenuPath)
        {
            game.Tap(tap);
            game.WaitFor(next);
        }
    }
}
