namespace Morvesk.Server;

/// <summary>Books what a battle brings to the player who calls, or for whom the server does.</summary>
sealed class Booking(Call call)
{
    const int PointsForRank = 2, MostForRanks = 20; // for beating a person of a higher rank

    readonly Player player = call.Player;
    readonly BattleRecord battle = call.Player.Battle;
    readonly Ladder ladder = new(call.Player, call.Data.sd_RankTable);
    readonly RankTable rank = call.Data.sd_RankTable.First(row => row.ID == call.Player.Rank);

    bool IsAgainstComputer => battle.Computer != 0;

    public void Book(BattleEnd end)
    {
        var wins = CountWins(end.IsWon);
        var result = battle.Kind == BattleKind.Ranked ? Climb(end, wins) : ladder.Stay();
        result.winning_num = wins;
        if (end.Deeds is not null)
            AddBattlePoints(end.IsWon);
        result.bp = player.BattlePoints;
        if (end.IsWon)
            CountVictory();

        battle.Outcome = new()
        {
            Result = result,
            Missions = end.Deeds is null ? [] : new MissionBoard(call).Count(battle, end.IsWon, end.Deeds),
            NewOpponents = end.IsWon && battle.Kind == BattleKind.Practice ? Opponents.Beat(call, battle.Computer) : [],
            IsCheat = end.IsCheat,
        };
    }

    /// <summary>Closes a battle that does not count.</summary>
    public void Void()
    {
        var result = ladder.Stay();
        result.bp = player.BattlePoints;
        battle.Outcome = new() { Result = result };
    }

    /// <returns>Victories in a row in this kind of battle.</returns>
    int CountWins(bool isWon)
    {
        var streak = player.Streaks.Find(streak => streak.Kind == battle.Kind);
        if (streak is null)
            player.Streaks.Add(streak = new() { Kind = battle.Kind });
        return streak.Wins = isWon ? streak.Wins + 1 : 0;
    }

    BattleResultInfo Climb(BattleEnd end, int wins)
    {
        if (!end.IsWon)
            return ladder.Climb(false, -(IsAgainstComputer ? rank.losing_point_npc : rank.losing_point), 0, 0);

        var ranksAbove = end.Opponent is { } opponent ? Math.Max(0, opponent.Rank - player.Rank) : 0;
        return ladder.Climb(true, IsAgainstComputer ? rank.winning_point_npc : rank.winning_point,
            streakBonus: wins > 1 ? rank.winning_streak_bonus : 0, gapBonus: Math.Min(ranksAbove * PointsForRank, MostForRanks));
    }

    void AddBattlePoints(bool isWon)
    {
        var (won, lost) = (battle.Kind, IsAgainstComputer) switch
        {
            (BattleKind.Free, false) => (rank.free_battle_point_win, rank.free_battle_point_lost),
            (BattleKind.Free, true) => (rank.free_battle_point_win_npc, rank.free_battle_point_lost_npc),
            (BattleKind.Ranked, false) => (rank.battle_point_win, rank.battle_point_lost),
            (BattleKind.Ranked, true) => (rank.battle_point_win_npc, rank.battle_point_lost_npc),
            (BattleKind.Practice, _) => (rank.com_battle_point_win, rank.com_battle_point_lost),
            _ => (0, 0),
        };
        var points = isWon ? won : lost;
        player.BattlePoints += points;
        player.LeaderRecord(battle.Leader).BattlePoints += points;
    }

    void CountVictory()
    {
        if (battle.Kind == BattleKind.Free && !IsAgainstComputer)
            player.PlayerMatchWins++;
        if (battle.Kind != BattleKind.Ranked)
            return;

        var leader = player.LeaderRecord(battle.Leader);
        leader.Wins++;
        leader.MonthlyWins = leader.Month == call.Now.Month ? leader.MonthlyWins + 1 : 1;
        leader.Month = call.Now.Month;
    }
}
