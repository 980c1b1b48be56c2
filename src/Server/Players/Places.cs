namespace Morvesk.Server;

/// <summary>Where a player stood on the boards when it was last counted. Counting takes longer than all else in most calls, so few do it.</summary>
sealed class Places
{
    public int InTier; // 0 for no place
    public int AmongMasters;
    public int MasterGap; // points to the next better master

    public static Places Count(Call call, Player player)
    {
        var tier = new Leaderboard(call.Db, call.Month, Board.RankPoints, call.Data.sd_RankTable.TierOf(player));
        var masters = new Leaderboard(call.Db, call.Month, Board.MasterPoints);
        var isMaster = call.Data.sd_RankTable.IsMaster(player);
        return new()
        {
            InTier = tier.Place(player.RankPoints),
            AmongMasters = isMaster ? masters.Place(player.MasterPoints) : 0,
            MasterGap = isMaster ? masters.Gap(player.MasterPoints) : 0,
        };
    }

    /// <summary>The game names no place beyond the longest list to a master.</summary>
    public bool IsBeyondList(bool isMaster) => isMaster && AmongMasters is 0 or > Leaderboard.Size;
}
