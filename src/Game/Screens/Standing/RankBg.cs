namespace Morvesk;

/// <summary>The player's rank points, and the progress to the next rank.</summary>
public sealed class RankBg : GameComponent
{
    readonly Text rankLabel;
    readonly Text nowPoint;
    readonly Text nextRankPoint;
    readonly RankGauge rankGauge;

    /// <param name="parent">Must be dark.</param>
    public RankBg(Node parent) : base(parent)
    {
        var width = parent.Size.X;
        rankLabel = parent.Label("", 21).At(Anchor.TopLeft);
        nowPoint = parent.Label("", 25).At(Anchor.TopRight, 0, 2);
        rankGauge = new(parent.Gauge(width: width).At(0, -2));
        nextRankPoint = parent.Label("", 19).At(Anchor.Bottom);
    }

    public void Initialize()
    {
        var rank = RPCPc.GetRankData(RPCPc.GetRank(), RPCPc.GetRankPoint());
        rankLabel.Value = GetHomeText("PROFILE_RANKPOINT");
        nowPoint.Value = GetHomeText("RANKING_SCORE_FORMAT_1", RPCPc.GetRankPoint().FormatAmount());
        nextRankPoint.Value = GetHomeText("PROFILE_NEXT_RANKPOINT", rank.nextpoint.FormatAmount());
        rankGauge.SetValue(rank.rate);
    }
}
