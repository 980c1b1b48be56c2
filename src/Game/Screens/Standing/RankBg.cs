namespace Morvesk;

/// <summary>The player's rank points, and the progress to the next rank.</summary>
public sealed class RankBg : GameComponent
{
    readonly Text rankLabel;
    readonly Text nowPoint;
    readonly Text nextRankPoint;
    readonly RankGauge rankGauge;

    /// <param name="place">Must be dark.</param>
    public RankBg(Node place) : base(place)
    {
        var width = place.Size.X;
        rankLabel = place.Label("", 21).At(Anchor.TopLeft);
        nowPoint = place.Label("", 25).At(Anchor.TopRight, 0, 2);
        rankGauge = new(place.Gauge(width: width).At(0, -2));
        nextRankPoint = place.Label("", 19).At(Anchor.Bottom);
    }

    public void Initialize()
    {
        var rank = RPCPc.GetRankData(RPCPc.GetRank(), RPCPc.GetRankPoint());
        rankLabel.Value = Home("PROFILE_RANKPOINT");
        nowPoint.Value = Home("RANKING_SCORE_FORMAT_1", RPCPc.GetRankPoint().Grouped());
        nextRankPoint.Value = Home("PROFILE_NEXT_RANKPOINT", rank.nextpoint.Grouped());
        rankGauge.SetValue(rank.rate);
    }
}
