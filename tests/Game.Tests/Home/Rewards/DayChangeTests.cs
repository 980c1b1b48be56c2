namespace Morvesk.Tests;

/// <summary>What a player finds from day to day, through the screens and on the real server.</summary>
public sealed class DayChangeTests : IDisposable
{
    readonly LaunchedGame game = new() { HasRealHome = true };

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_day_brings_its_gift_and_a_reward_for_what_was_done()
    {
        CollectGift("Copper × 300");
        Assert.Equal(1300, game.Stage.DATA.pc!.cp);

        game.Run(() => game.Stage.RPCPc.UpdatePlayerName("Liu"));
        game.Tap("Button_Mission");
        game.Tap("Achievement");
        game.Tap("Summing");
        game.WaitFor("SceneHomeMissionConfirm");
        Assert.Contains("Pack ticket × 1", game.Test.Texts);

        game.Server.Clock.Advance(TimeSpan.FromDays(1));
        CollectGift("Pack ticket × 1");
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        Assert.DoesNotContain("SceneLoginBonusNormal", game.Test.SceneHistory);
    }

    [Fact]
    public void The_points_of_a_month_can_still_be_seen_in_the_next()
    {
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        game.Server.SetMonthlyPoints(300);
        game.Run(() => game.Stage.RPCPc.HomeIndex());
        var today = game.Server.Clock.GetLocalNow();
        game.Server.Clock.Advance(TimeSpan.FromDays(DateTime.DaysInMonth(today.Year, today.Month) + 2 - today.Day));

        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        game.Tap("Button_Other");
        game.Tap("Button_Ranking");
        Show("ToggleButtonCategory5");
        Assert.Contains("Nobody is on this board yet.", game.Test.Texts);
        Show("ToggleButtonVersion2");
        Assert.Contains(game.Test.Texts, static text => text.StartsWith("300\n"));

        void Show(string choice)
        {
            game.Tap("ConfigButton");
            game.Tap(choice);
            game.Tap("UpdateButton");
            game.WaitFor("SceneOtherRanking");
        }
    }

    void CollectGift(string gift)
    {
        game.Launch();
        game.PlayTo("SceneLoginBonusNormal");
        Assert.Contains(gift, game.Test.Texts);
        game.PlayTo("SceneHomeMyPage");
    }
}
