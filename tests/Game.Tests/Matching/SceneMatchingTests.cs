namespace Morvesk.Tests;

/// <summary>Searching for an opponent on the real server, while nobody else is there.</summary>
public sealed class SceneMatchingTests : IDisposable
{
    readonly LaunchedGame game = new() { HasRealHome = true };

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Button_Rankmatch", BattleKind.RANK_MATCHI)]
    [InlineData("Button_Playermatch", BattleKind.FREE_MATCHI)]
    public void The_computer_takes_the_field_unless_the_player_goes_back(string button, BattleKind kind)
    {
        OpenMenu();
        Search(button);
        game.Tap("Button_Cancel");
        game.AnswerDialog("The search is over", "Button_C");
        game.WaitFor("SceneHomeMulti");
        Assert.DoesNotContain("battle/singleBattleStart", game.Calls);

        Search(button);
        game.WaitFor("SceneGame");
        Assert.Equal((kind, BattleSettings.VS_MODE.NPC), ((BattleKind)game.Stage.DATA.battleinit!.battleType, game.Stage.BattleSettings.vsmode));
    }

    [Fact]
    public void A_master_is_told_of_no_next_rank()
    {
        OpenMenu();
        game.Server.SetRank(game.Stage.DATA.common!.uid, rank: 16, points: 1500);
        Search("Button_Rankmatch");
        Assert.Contains("Master place", game.Test.Texts);
        Assert.DoesNotContain(game.Test.Texts, text => text.EndsWith("to the next rank"));
    }

    void OpenMenu()
    {
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        game.Tap("Button_Multi");
    }

    void Search(string button)
    {
        game.Tap(button);
        game.Tap("Button_Deck_10001");
        game.WaitFor("SceneSelectBoardConfirm");
        game.Tap("Button_Accept");
        game.WaitFor("SceneMatching");
    }
}
