using staticdata;

namespace Morvesk;

/// <summary>Animates rank points in up to three steps: the battle, the bonus for a winning streak, the bonus for a strong opponent.</summary>
sealed class ResultRankPoint(Node row) : ResultCounter(row)
{
    const float FadeTime = 0.25f;

    BattleResultInfo info = new();
    RankTable rank = new();

    public required RankGauge rankGauge { get; init; }
    public required Text rankName { get; init; }
    public required Text nowPointText { get; init; }
    public required Text nextPointText { get; init; }
    public required Text addPointText { get; init; }
    public required BonusLine streakBonusLine { get; init; }
    public required BonusLine opponentBonusLine { get; init; }

    int StreakBonus => Math.Max(0, info.wsb);

    int OpponentBonus => Math.Max(0, info.drp);

    public void Initialize(BattleResultInfo result, int rankid)
    {
        (info, rank) = (result, RPCPc.GetRankTable(rankid) ?? new());
        Show(info.before);
        ShowChange(addPointText, info.after - info.before - StreakBonus - OpponentBonus);
    }

    /// <param name="announce">Plays the banner when the count reaches another rank or unlocks a series.</param>
    public async Task AnimatePoints(Func<Task> announce)
    {
        var points = info.after - StreakBonus - OpponentBonus;
        await CountAcrossRanks(info.before, points, addPointText, announce);
        if (points != info.before)
            _ = addPointText.Fade(0, FadeTime);
        await AddBonus(streakBonusLine, points, points + StreakBonus, announce);
        await AddBonus(opponentBonusLine, info.after - OpponentBonus, info.after, announce);
    }

    async Task AddBonus(BonusLine line, int from, int to, Func<Task> announce)
    {
        if (from == to)
            return;
        ShowChange(line.Amount, to - from);
        await line.Group.Fade(1, FadeTime);
        await CountAcrossRanks(from, to, line.Amount, announce);
        await line.Group.Fade(0, FadeTime);
    }

    /// <summary>Counts to the limit of the rank, then continues in the next one. The lowest rank has no lower limit, the highest no upper one.</summary>
    async Task CountAcrossRanks(int from, int to, Text amount, Func<Task> announce)
    {
        while (from != to)
        {
            var isUp = to >= rank.point_max && info.examination != "down";
            var next = isUp ? FindOtherRank(rank.nextrank) : to < rank.point_min ? FindOtherRank(rank.previousrank) : null;
            var limit = next is null ? to : isUp ? rank.point_max : rank.point_min;
            await Count(from, limit, value =>
            {
                Show(value);
                ShowChange(amount, to - value);
            });
            if (next is null)
                return;
            if (isUp)
                SoundManager.PlaySE(SE.Success);
            await announce();
            if (info.examination is not ("up" or "down"))
                return;
            (from, rank) = (limit, next);
            rankGauge.SetValue(isUp ? 0 : 1);
            Show(from);
        }
    }

    RankTable? FindOtherRank(int id) => id == rank.ID ? null : RPCPc.GetRankTable(id);

    void Show(int points)
    {
        rankName.Value = rank.name;
        nowPointText.Value = GetGameText("RESULT_NOWPOINT", points.FormatAmount());
        nextPointText.Value = GetGameText("RESULT_NEXTPOINT", Math.Max(0, rank.point_max - points).FormatAmount());
        rankGauge.SetValue(RPCPc.GetRankData(rank.ID, points).rate);
    }

    /// <summary>A line that is visible only while its points are counted.</summary>
    internal sealed record BonusLine(Group Group, Text Amount);
}
