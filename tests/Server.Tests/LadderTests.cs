using Morvesk.Content.Data;

namespace Morvesk.Server.Tests;

public sealed class LadderTests
{
    const int Master = 16;

    static readonly RankTable[] ranks = GameData.Build().sd_RankTable;

    /// <summary>The game's own ranks are 100 points wide. A series leads into rank 4, as into each tier.</summary>
    [Theory]
    [InlineData(1, 90, 20, 0, 0, "up", 2, 110)]
    [InlineData(2, 100, -5, 0, 0, "down", 1, 95)]
    [InlineData(1, 3, -5, 0, 0, "", 1, 0)]
    [InlineData(4, 302, -5, 0, 0, "", 4, 300)] // won in a series, so it stays
    [InlineData(3, 270, 20, 5, 8, "", 3, 300)] // the series begins
    public void Players_move_up_and_down_with_their_points(int rank, int before, int points, int streak, int gap, string examination, int newRank, int after)
    {
        var player = new Player { Rank = rank, RankPoints = before };
        var result = new Ladder(player, ranks).RecordResult(points > 0, points, streak, gap);
        Assert.Equal((examination, before, after), (result.examination, result.before, result.after));
        Assert.Equal((newRank, after), (player.Rank, player.RankPoints));
    }

    [Theory]
    [InlineData(270, 5, 5)]
    [InlineData(277, 3, 0)]
    [InlineData(285, 0, 0)]
    public void Points_above_the_limit_before_a_series_are_cut_from_the_bonuses_first(int before, int streakBonus, int gapBonus)
    {
        var result = new Ladder(new() { Rank = 3, RankPoints = before }, ranks).RecordResult(true, 20, 5, 8);
        Assert.Equal((300, streakBonus, gapBonus), (result.after, result.wsb, result.drp));
    }

    [Theory]
    [InlineData("won won", "1 1 0", 1, 4, 300)]
    [InlineData("lost won won", "2 1 1", 1, 4, 300)]
    [InlineData("won lost lost", "1 2 2", 2, 3, 250)]
    [InlineData("lost lost", "2 2 0", 2, 3, 250)]
    [InlineData("lost won", "2 1 0", 0, 3, 300)]
    public void A_series_ends_as_soon_as_it_is_decided(string battles, string shown, int result, int rank, int points)
    {
        var player = new Player { Rank = 3, RankPoints = 300 };
        BattleResultInfo last = new();
        foreach (var battle in battles.Split(' '))
            last = new Ladder(player, ranks).RecordResult(battle == "won", battle == "won" ? 20 : -5, 0, 0);
        Assert.Equal((shown, result), (string.Join(' ', last.promotions!.condition), last.promotions.result));
        Assert.Equal((rank, points), (player.Rank, player.RankPoints));
        Assert.Equal(result == 0, new Ladder(player, ranks).IsInSeries);
    }

    [Fact]
    public void In_the_highest_rank_only_master_points_change()
    {
        var player = new Player { Rank = Master, RankPoints = 1500, MasterPoints = 3 };
        Assert.Equal(1, new Ladder(player, ranks).RecordResult(true, 20, 5, 0).master);
        Assert.Equal(28, player.MasterPoints);
        new Ladder(player, ranks).RecordResult(false, -40, 0, 0);
        Assert.Equal((Master, 1500, 0), (player.Rank, player.RankPoints, player.MasterPoints));
    }
}
