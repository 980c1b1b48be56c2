namespace Morvesk;

/// <summary>The rankings.</summary>
public sealed class RPCRank(Stage stage) : ServerCalls(stage)
{
    public Routine RankingInfoAsync(int genre, int around, int season, int general_id) =>
        Call("Ranking/getRankingInfo", new RankingInfo { genre = genre, around = around, season = season, general_id = general_id });

    /// <summary>Clears the previous ranking before it asks, so that a failed call leaves none.</summary>
    public Routine RankingInfoAsync(RankingConfig config)
    {
        DATA.first_month = DATA.end_month = DATA.own_rank = 0;
        (DATA.RankingInfo, DATA.OwnProfile) = (null, null);
        return RankingInfoAsync(config.category, config.position, config.version, config.general);
    }
}
