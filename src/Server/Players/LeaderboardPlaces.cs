namespace Morvesk.Server;

/// <summary>A player's places on the leaderboards, cached because counting takes longer than everything else in most calls.</summary>
sealed class LeaderboardPlaces
{
    public int InTier; // 0 for no place
    public int AmongMasters;
    public int MasterGap; // points missing to the next better master

    public static LeaderboardPlaces Compute(Call call, Player player)
    {
        if (player.Month != call.Month)
            return new(); // this month's boards don't list the player yet
        var tier = new Leaderboard(call.Db, call.Month, LeaderboardKind.RankPoints, call.Data.sd_RankTable.GetTier(player));
        var masters = new Leaderboard(call.Db, call.Month, LeaderboardKind.MasterPoints);
        var isMaster = call.Data.sd_RankTable.IsMaster(player);
        return new()
        {
            InTier = tier.GetPlace(player.RankPoints),
            AmongMasters = isMaster ? masters.GetPlace(player.MasterPoints) : 0,
            MasterGap = isMaster ? masters.GetGapToNext(player.MasterPoints) : 0,
        };
    }

    /// <summary>Whether a master is too far down for the game's list.</summary>
    public bool IsUnlisted(bool isMaster) => isMaster && AmongMasters is 0 or > Leaderboard.Size;
}
