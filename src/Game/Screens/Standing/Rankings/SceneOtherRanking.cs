using static Morvesk.RankingDefine;
using static Morvesk.RankingKind;

namespace Morvesk;

/// <summary>The rankings of players by points, and of cards by their use in decks. The filter chooses one of them.</summary>
public sealed partial class SceneOtherRanking : SceneBase
{
    /// <summary>Rows to show above the player's own when the list is centred on it.</summary>
    const int RowsAbove = 3;

    RankingViewData board = new(0, 0, 0, 0, null, []);
    RankingConfig shown = null!;

    RankingData Ranking => Stage.RankingData;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("TITLE_RANKING"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        if (CommonParams.RankingBackMenuParams is { } menuParam)
            SceneManager.SetMenu(menuParam.menu);
        Ranking.SetDefault();
        board = await Ranking.Get(shown = Ranking.config);
        await scon.Init();
        await RefreshView();
    }

    /// <summary>Loads the ranking that was chosen in the filter.</summary>
    public override void UpdateScene()
    {
        if (!Ranking.reflesh)
            return;
        Ranking.reflesh = false;
        RunGuarded(async () =>
        {
            try
            {
                board = await Ranking.Get(Ranking.config);
                shown = Ranking.config;
            }
            finally
            {
                // If loading fails, the old ranking stays, and the filter must match it.
                Ranking.config = shown;
            }
            await RefreshView();
        });
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.SetScene(CommonParams.RankingBackSceneName, CommonParams.RankingBackMenuParams);
        return Task.CompletedTask;
    }

    void OpenFilter()
    {
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.AddScene(SceneName.SceneOtherRankingConfig);
    }

    /// <summary>In the ranking of cards, rows have no player to show.</summary>
    void ShowPlayer(RankingDetail player)
    {
        if (player.uid.Length == 0)
            return;
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.AddScene(SceneName.ScenePlayerInformation, new FollowParams
        {
            uid = player.uid, name = player.name, emblem = player.emblemid, title = player.titleid,
        });
    }

    protected override void OnDestroy() => Ranking.historydata.Clear();

    async Task RefreshView()
    {
        var isCentred = shown is { position: AroundPlayer, category: not CardUsage };
        var isMissing = isCentred && board.own is null;
        headerText.Value = GetHeader();
        limitText.Value = board is { start_time: > 0, end_time: > 0 }
            ? GetHomeText("RANKING_LIMIT_FORMAT", FormatDate(board.start_time), FormatDate(board.end_time)) : "";
        updateText.Value = $"As of {FormatDate(board.update_time)}";
        emptyView.Message.Value = GetEmptyMessage(isMissing);
        emptyView.Node.Active = emptyView.Message.Value.Length > 0;

        var own = isCentred || board.ranking.Length == 0 ? null : board.own;
        UpdateLayout(hasOwnRow: own is not null);
        view.Active = !isMissing;
        scon.totalItem = board.ranking.Length;
        await All(scon.ScrollViewReflesh(), own is null ? Task.CompletedTask : self.Show(own));
        scon.ScrollVerticalPositionUpdate(isCentred ? scon.GetScrollPosition(board.own_rank - 1 - RowsAbove) : 1);
    }

    string GetHeader() => shown.category switch
    {
        Masters => GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_TEXT_1"),
        RankPoints => GetHomeText($"RANKING_CONFIG_CATEGORY_TYPE_TEXT_2{Tier switch { 1 => 'E', 2 => 'D', 3 => 'C', 4 => 'B', 5 or 6 => 'A', _ => 'F' }}"),
        PointsWithLeader => GetHomeText("RANKING_CONFIG_FORMAT_RANKING_HEADER",
            GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_TEXT_4"), RPCCard.GetLeaderData(shown.general)?.name ?? ""),
        CardUsage => GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_TEXT_5"),
        _ => GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_TEXT_3"),
    };

    int Tier => RPCPc.GetRankTable(RPCPc.GetRank())?.rank ?? 0;

    /// <summary>The text to show if the ranking is empty, or doesn't contain the player on whom it should be centred.</summary>
    string GetEmptyMessage(bool isMissing) => board.ranking.Length switch
    {
        > 0 => isMissing ? GetHomeText("RANKING_EMPTY_MESSAGE_3") : "",
        _ when shown.category == RankPoints && Tier <= 2 => GetHomeText("RANKING_EMPTY_MESSAGE_4"),
        _ => GetHomeText(shown.category == Masters && DATA.pc is { master_ranking_over: not 0 }
            ? "RANKING_EMPTY_MESSAGE_3" : "RANKING_CONFIG_RANKING_EMPTY_MESSAGE"),
    };

    string FormatDate(long time) => TimeUtil.TimeFormat(TimeUtil.Unix2DateTime(time));
}
