using System.Globalization;
using static Morvesk.RankingDefine;
using static Morvesk.RankingKind;

namespace Morvesk;

/// <summary>The rankings loaded while the screen is open, and the current selection. The screen and its filter share it.</summary>
public sealed class RankingData(Stage stage)
{
    /// <summary>Cached until the screen closes.</summary>
    public Dictionary<RankingConfig, RankingViewData> historydata { get; } = [];

    /// <summary>The current selection.</summary>
    public RankingConfig config { get; set; } = new(Masters, FromTheTop, ThisMonth, 0);

    /// <summary>Whether the player has chosen another selection.</summary>
    public bool reflesh { get; set; }

    /// <summary>The initial selection: masters from the top, and the player's best leader.</summary>
    public void SetDefault()
    {
        var best = stage.RPCPc.GetMostRankMatchLeader() is { leader_id: > 0 } leader ? leader.leader_id : stage.SD.sd_Leader.FirstOrDefault()?.card_id ?? 0;
        config = new(Masters, FromTheTop, ThisMonth, best);
    }

    /// <summary>The ranking for a selection, which is loaded only once per visit.</summary>
    public async Task<RankingViewData> Get(RankingConfig selection)
    {
        if (historydata.TryGetValue(selection, out var cached))
            return cached;
        await stage.RPCRank.RankingInfoAsync(selection);
        return historydata[selection] = ReadRanking(selection.category);
    }

    RankingViewData ReadRanking(int category)
    {
        var data = stage.DATA;
        return new(data.first_month, data.end_month, data.common?.time ?? 0, data.own_rank, data.OwnProfile is { uid.Length: > 0 } own ? ToRow(own, category) : null,
            [.. (data.RankingInfo ?? []).Where(static row => row.over == 0).Select(row => ToRow(row, category))]);
    }

    RankingDetail ToRow(ranking_info row, int category) => category == CardUsage
        ? new(row.rank, stage.Data.Card.GetCardData(row.card_id)?.name ?? "", PointText(row.rate / 100m, category), cardid: row.card_id)
        : new(row.rank, Text("RANKING_PLAYER_HONOR", row.name), PointText(row.score, category), row.uid, row.rid, row.emblem, row.title);

    string PointText(decimal point, int category) => Text(category switch
    {
        RankPoints => "RANKING_SCORE_FORMAT_2",
        BattlePoints => "RANKING_SCORE_FORMAT_3",
        PointsWithLeader => "RANKING_SCORE_FORMAT_4",
        CardUsage => "RANKING_SCORE_FORMAT_5",
        _ => "RANKING_SCORE_FORMAT_1",
    }, point.ToString("#,0.##", CultureInfo.InvariantCulture));

    string Text(string id, object value) => string.Format(CultureInfo.InvariantCulture, stage.Data.TableText.GetHomeText(id), value);
}

public static class RankingStageExtensions
{
    extension(Stage stage)
    {
        public RankingData RankingData => stage.GetOrAdd(static stage => new RankingData(stage));
    }
}
