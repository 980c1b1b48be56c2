namespace Morvesk.Server;

/// <summary>A player's places on the leaderboards, cached because counting takes longer than everything else in most calls.</summary>
sealed class Places
{
    public int InTier; // 0 for no place
    public int AmongMasters;
    public int MasterGap; // points missing to the next better master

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

    /// <summary>Whether a master is too far down for the game's list.</summary>
    public bool IsBeyondList(bool isMaster) => isMaster && AmongMasters is 0 or > Leaderboard.Size;
}
