namespace Morvesk;

/// <summary>A panel for each situation of a player in the ranking. Only one is visible.</summary>
public sealed partial class RankPanels : GameComponent
{
    public enum Variant { NotInRanking = 1, Master, MasterOutOfRange, Series, InRanking }

    readonly Dictionary<Variant, PartsHomeRanking> rankings;

    /// <summary>Shows the panel for the player's situation, or none if their rank is not in the master data.</summary>
    public void Show(pc pc)
    {
        var shown = ChooseVariant(pc);
        foreach (var (variant, ranking) in rankings)
            ranking.Node.Active = variant == shown;
        switch (shown)
        {
            case Variant.NotInRanking:
                rankings[Variant.NotInRanking].UpdateGauge(pc.rank, pc.rank_point);
                break;
            case Variant.Master:
                rankings[Variant.Master].UpdateNumber(pc.master_ranking);
                rankings[Variant.Master].UpdateDiff(pc.master_rank_diff);
                break;
            case Variant.Series when pc.rank_promotion is { } series:
                rankings[Variant.Series].UpdateRankUp(series.clear_num, series.condition_num, series.battle_num, series.won_num);
                rankings[Variant.Series].UpdateStatus(series.clear_num, series.battle_num, series.status);
                break;
            case Variant.InRanking:
                rankings[Variant.InRanking].UpdateNumber(pc.ranking);
                rankings[Variant.InRanking].UpdateGauge(pc.rank, pc.rank_point);
                break;
        }
    }

    Variant? ChooseVariant(pc pc) => (RPCPc.GetRankTable(pc.rank), pc) switch
    {
        (null, _) => null,
        ({ master: 1 }, { master_ranking_over: 0 }) => Variant.Master,
        ({ master: 1 }, _) => Variant.MasterOutOfRange,
        (_, { rank_promotion.clear_num: not 0 }) => Variant.Series,
        (_, { ranking: >= 1 }) => Variant.InRanking,
        _ => Variant.NotInRanking,
    };
}
