namespace Morvesk;

/// <summary>The player's ranking. Each situation has a panel of its own, with only the elements that it needs.</summary>
public sealed class PartsHomeRanking(Node node) : GameComponent(node)
{
    const int maxDiffPoint = 99999999;

    /// <summary>The place in the ranking.</summary>
    public Text? textnumber { get; init; }

    public RankGauge? rankgauge { get; init; }
    public Text? textnextrank { get; init; }

    /// <summary>Points that separate this master from the next place.</summary>
    public Text? textdiff { get; init; }

    public Text? textrankup1 { get; init; }
    public Text? textrankup2 { get; init; }
    public PartsRankUp[] partsrankup { get; init; } = [];

    /// <summary>Formats points.</summary>
    public static string PointText(int number, bool isMaster = false) => $"{number.FormatAmount()}<size=17> {(isMaster ? "master" : "rank")} points</size>";

    public void UpdateNumber(int number) => textnumber!.Value = $"{number}";

    public void UpdateGauge(int rankid, int rankpoint)
    {
        var rank = RPCPc.GetRankData(rankid, rankpoint);
        textnextrank!.Value = GetHomeText("PROFILE_NEXT_RANKPOINT", rank.nextpoint.FormatAmount());
        rankgauge!.SetValue(rank.rate);
    }

    public void UpdateDiff(int diff) => textdiff!.Value = Math.Min(diff, maxDiffPoint).FormatAmount();

    /// <summary>Shows a promotion series.</summary>
    /// <param name="total">Battles in the series.</param>
    /// <param name="need">Wins needed.</param>
    /// <param name="num">Battles fought so far.</param>
    public void UpdateRankUp(int total, int need, int num, int win)
    {
        textrankup1!.Value = GetHomeText("HOME_MYPAGE_RANK_6", total, need);
        textrankup2?.Value = GetHomeText("HOME_MYPAGE_RANK_7", num, win);
    }

    /// <param name="status">The result of each battle fought so far.</param>
    public void UpdateStatus(int total, int num, int[] status)
    {
        for (var i = 0; i < partsrankup.Length; i++)
        {
            partsrankup[i].Node.Active = i < total;
            partsrankup[i].LimitWidth(Node.Size.X / total);
            partsrankup[i].SetText(i + 1);
            partsrankup[i].SetStatus(i == num ? PartsRankUp.Next : i < num && i < status.Length ? status[i] : PartsRankUp.NotPlayed);
        }
    }
}
