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
    public required BonusLine winBonus { get; init; }
    public required BonusLine gapBonus { get; init; }

    int WinBonus => Math.Max(0, info.wsb);

    int GapBonus => Math.Max(0, info.drp);

    public void Initialize(BattleResultInfo result, int rankid)
    {
        (info, rank) = (result, RPCPc.GetRankTable(rankid) ?? new());
        Show(info.before);
        WriteChange(addPointText, info.after - info.before - WinBonus - GapBonus);
    }

    /// <param name="cross">Plays the banner when the count reaches another rank or unlocks a series.</param>
    public async Task Climb(Func<Task> cross)
    {
        var points = info.after - WinBonus - GapBonus;
        await Leg(info.before, points, addPointText, cross);
        if (points != info.before)
            _ = addPointText.Fade(0, FadeTime);
        await Add(winBonus, points, points + WinBonus, cross);
        await Add(gapBonus, info.after - GapBonus, info.after, cross);
    }

    async Task Add(BonusLine line, int from, int to, Func<Task> cross)
    {
        if (from == to)
            return;
        WriteChange(line.Amount, to - from);
        await line.Look.Fade(1, FadeTime);
        await Leg(from, to, line.Amount, cross);
        await line.Look.Fade(0, FadeTime);
    }

    /// <summary>Counts to the limit of the rank, then continues in the next one. The lowest rank has no lower limit, the highest no upper one.</summary>
    async Task Leg(int from, int to, Text amount, Func<Task> cross)
    {
        while (from != to)
        {
            var isUp = to >= rank.point_max && info.examination != "down";
            var next = isUp ? Other(rank.nextrank) : to < rank.point_min ? Other(rank.previousrank) : null;
            var border = next is null ? to : isUp ? rank.point_max : rank.point_min;
            await Count(from, border, value =>
            {
                Show(value);
                WriteChange(amount, to - value);
            });
            if (next is null)
                return;
            if (isUp)
                SoundManager.PlaySE(SE.CountEnds);
            await cross();
            if (info.examination is not ("up" or "down"))
                return;
            (from, rank) = (border, next);
            rankGauge.SetValue(isUp ? 0 : 1);
            Show(from);
        }
    }

    RankTable? Other(int id) => id == rank.ID ? null : RPCPc.GetRankTable(id);

    void Show(int points)
    {
        rankName.Value = rank.name;
        nowPointText.Value = Game("RESULT_NOWPOINT", points.Grouped());
        nextPointText.Value = Game("RESULT_NEXTPOINT", Math.Max(0, rank.point_max - points).Grouped());
        rankGauge.SetValue(RPCPc.GetRankData(rank.ID, points).rate);
    }

    /// <summary>A line that is visible only while its points are counted.</summary>
    internal sealed record BonusLine(Group Look, Text Amount);
}
