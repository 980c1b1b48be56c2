namespace Morvesk;

/// <summary>The player's place in the ranking, and for masters also their points.</summary>
public sealed class RankMatchUI : GameComponent
{
    readonly Text rankLabel;
    readonly Text rankNumber;
    readonly Text championPoint;

    /// <param name="parent">Must be dark.</param>
    public RankMatchUI(Node parent) : base(parent)
    {
        rankLabel = parent.Label("", 18).At(Anchor.Top);
        rankNumber = parent.Label("", 32).FitWidth(parent.Size.X);
        championPoint = parent.Label("", 18).At(Anchor.Bottom);
    }

    public void Initialize()
    {
        var pc = DATA.pc!;
        var isMaster = RPCPc.GetRankData(pc.rank, 0).ranktable.master == 1;
        var place = !isMaster ? pc.ranking : pc.master_ranking_over == 1 ? 0 : pc.master_ranking;
        rankLabel.Value = GetHomeText(isMaster ? "HASHA_RANK_LABEL" : "SOUHA_RANK_LABEL");
        rankNumber.Value = place == 0 ? "–" : $"{place}";
        championPoint.Value = isMaster ? GetHomeText("RANKING_SCORE_FORMAT_1", pc.master_rank_point.FormatAmount()) : "";
    }
}
