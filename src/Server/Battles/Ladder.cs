namespace Morvesk.Server;

/// <summary>
/// Moves a player up and down the ranks. Points decide, except where the next rank requires a series of battles: there the points stop, and the
/// series decides. The highest rank has its own kind of points, and nobody drops out of it.
/// </summary>
sealed class Ladder(Player player, RankTable[] ranks)
{
    const int Won = 1, Lost = 2; // entries of a series
    const int Promoted = 1, Failed = 2; // its results

    /// <summary>Whether the next battles decide on promotion.</summary>
    public bool IsInSeries => Next.promotion_num > 0 && Next != Rank && player.RankPoints >= Rank.point_max;

    RankTable Rank => FindRank(player.Rank) ?? throw new InvalidDataException($"The master data holds no rank {player.Rank}.");

    // At either end of the ladder, the current rank.
    RankTable Next => FindRank(Rank.nextrank) ?? Rank;
    RankTable Previous => FindRank(Rank.previousrank) ?? Rank;

    bool IsMaster => Rank.master != 0;
    int Points => IsMaster ? player.MasterPoints : player.RankPoints;

    /// <summary>The series as sent with battles; without entries if there is none.</summary>
    public promotion Promotion => !IsInSeries ? new() : new()
    {
        condition = [.. player.Series, .. new int[Math.Max(0, Next.promotion_num - player.Series.Count)]],
        clear_num = Next.promotion_num,
        condition_num = Next.promotion_won_count,
        won_count = player.Series.Count(Won.Equals),
    };

    /// <summary>The series as sent with the player's record.</summary>
    public rank_promotion? SeriesProgress => !IsInSeries ? null : new()
    {
        clear_num = Next.promotion_num,
        condition_num = Next.promotion_won_count,
        battle_num = player.Series.Count,
        won_num = player.Series.Count(Won.Equals),
        status = [.. player.Series.Select(entry => entry == Won ? 1 : 0)],
    };

    /// <summary>The result of a battle that doesn't affect the rank.</summary>
    public BattleResultInfo GetUnchangedResult() => new()
    {
        before = Points, after = Points, next_rank = Next.ID, master = IsMaster ? 1 : 0, promotions = new(),
    };

    /// <summary>Records the result of a ranked battle.</summary>
    /// <param name="points">Negative after a defeat.</param>
    /// <param name="streakBonus">Extra points for a winning streak.</param>
    /// <param name="gapBonus">Extra points for beating a person of a higher rank.</param>
    /// <returns>The numbers for the result screen.</returns>
    public BattleResultInfo RecordResult(bool isWon, int points, int streakBonus, int gapBonus)
    {
        if (IsMaster)
            return AddMasterPoints(points, streakBonus, gapBonus);
        if (IsInSeries)
            return AdvanceSeries(isWon);

        var info = new BattleResultInfo { before = player.RankPoints, wsb = streakBonus, drp = gapBonus, next_rank = Next.ID };
        player.RankPoints += points + streakBonus + gapBonus;
        if (player.RankPoints >= Rank.point_max && Next.promotion_num > 0)
            StartSeries(info);
        else if (player.RankPoints >= Rank.point_max && Next != Rank)
            (player.Rank, info.examination) = (Next.ID, "up");
        else if (player.RankPoints < Rank.point_min && Previous != Rank && Rank.promotion_num == 0)
            (player.Rank, info.examination) = (Previous.ID, "down");

        // A rank that was won in a series stays won.
        player.RankPoints = Math.Max(player.RankPoints, Rank.promotion_num > 0 ? Rank.point_min : 0);
        info.after = player.RankPoints;
        info.promotions = Promotion;
        return info;
    }

    BattleResultInfo AddMasterPoints(int points, int streakBonus, int gapBonus)
    {
        var info = GetUnchangedResult();
        info.after = player.MasterPoints = Math.Max(0, player.MasterPoints + points + streakBonus + gapBonus);
        (info.wsb, info.drp) = (streakBonus, gapBonus);
        return info;
    }

    /// <summary>Cuts points beyond the end of the rank, bonuses first.</summary>
    void StartSeries(BattleResultInfo info)
    {
        var excess = player.RankPoints - Rank.point_max;
        player.RankPoints = Rank.point_max;
        player.Series = [];
        var cut = Math.Min(excess, info.drp);
        info.drp -= cut;
        info.wsb -= Math.Min(excess - cut, info.wsb);
    }

    BattleResultInfo AdvanceSeries(bool isWon)
    {
        player.Series.Add(isWon ? Won : Lost);
        var series = Promotion;
        var losses = player.Series.Count - series.won_count;
        var info = new BattleResultInfo { before = player.RankPoints, next_rank = Next.ID, promotions = series };
        if (series.won_count >= series.condition_num)
        {
            (series.result, info.examination) = (Promoted, "up");
            player.Rank = Next.ID;
            player.RankPoints = Rank.point_min;
        }
        else if (losses > series.clear_num - series.condition_num)
        {
            series.result = Failed;
            player.RankPoints = (Rank.point_min + Rank.point_max) / 2;
        }
        if (series.result != 0)
            player.Series = [];
        info.after = player.RankPoints;
        return info;
    }

    RankTable? FindRank(int id) => Array.Find(ranks, rank => rank.ID == id);
}
