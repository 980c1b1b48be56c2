namespace Morvesk.Server;

/// <summary>Records the outcome of a battle for the calling player.</summary>
/// <param name="battle">Where to store the outcome.</param>
sealed class OutcomeRecorder(Call call, BattleRecord battle)
{
    const int PointsPerRank = 2, MaxGapBonus = 20; // for beating a person of a higher rank

    /// <summary>
    /// Minimum seconds between the ends of two battles that earn something. One that ends sooner earns no points and no mission progress, or somebody
    /// with two accounts would reach the top in no time. Losses always count.
    /// </summary>
    const int GainCooldown = 60;

    readonly Player player = call.Player;
    readonly Ladder ladder = new(call.Player, call.Data.sd_RankTable);
    readonly RankTable rank = call.Data.sd_RankTable.First(row => row.ID == call.Player.Rank);

    bool IsAgainstComputer => battle.Computer != 0;

    /// <param name="end">null if the battle does not count.</param>
    public void Record(BattleEnd? end)
    {
        battle.Outcome = end is null ? CreateEmptyOutcome() : battle.Kind == BattleKind.PUZZLE ? RecordPuzzle(end) : RecordBattle(end);
        battle.Outcome.Ending = end switch
        {
            null => LastBattle.Void,
            { IsWon: true } => LastBattle.Won,
            _ => LastBattle.Lost,
        };
        battle.Deck = [];
    }

    /// <summary>The outcome of a battle that does not count.</summary>
    BattleOutcome CreateEmptyOutcome()
    {
        var result = ladder.GetUnchangedResult();
        result.bp = player.BattlePoints;
        return new() { Result = result };
    }

    /// <summary>A puzzle pays its reward once, and nothing else.</summary>
    BattleOutcome RecordPuzzle(BattleEnd end)
    {
        if (end.IsWon && !player.SolvedPuzzles.Contains(battle.Computer))
        {
            player.SolvedPuzzles.Add(battle.Computer);
            var puzzle = call.Data.sd_TsumeSyogi.First(row => row.setting_id == battle.Computer);
            foreach (var item in Items.Of(puzzle.item_type, puzzle.item_id, puzzle.item_num))
                player.Presents.Add($"For solving \"{puzzle.menu_title}\"", item.item_type, item.item_id, item.item_num, call.Time);
        }
        var outcome = CreateEmptyOutcome();
        outcome.IsCheat = end.IsCheat;
        return outcome;
    }

    BattleOutcome RecordBattle(BattleEnd end)
    {
        CardUsage.RecordDeck(call, battle.Deck);
        var winStreak = UpdateStreak(end.IsWon);
        var isRewarded = end.Stats is not null && call.Time - player.LastGain is >= GainCooldown or < 0; // negative if the clock was ahead
        if (isRewarded)
            player.LastGain = call.Time;
        var result = battle.Kind == BattleKind.RANK_MATCHI && (isRewarded || !end.IsWon) ? UpdateRank(end, winStreak) : ladder.GetUnchangedResult();
        result.winning_num = winStreak;
        var before = player.BattlePoints;
        if (isRewarded)
            AddBattlePoints(end.IsWon);
        result.bp = player.BattlePoints;
        if (end.IsWon && isRewarded)
            CountVictory();
        if (end.IsWon && battle.Kind == BattleKind.STORY)
            Story.MarkBattleAsWon(call, battle.Stage);

        return new()
        {
            Result = result,
            Missions = isRewarded ? new MissionBoard(call).CountBattle(battle, end.IsWon, end.Stats!, player.BattlePoints - before) : [],
            NewOpponents = end.IsWon && battle.Kind == BattleKind.FREE ? Opponents.RecordVictory(call, battle.Computer) : [],
            IsCheat = end.IsCheat,
        };
    }

    /// <returns>Victories in a row in this kind of battle.</returns>
    int UpdateStreak(bool isWon)
    {
        var streak = player.Streaks.Find(streak => streak.Kind == battle.Kind);
        if (streak is null)
            player.Streaks.Add(streak = new() { Kind = battle.Kind });
        return streak.Wins = isWon ? streak.Wins + 1 : 0;
    }

    BattleResultInfo UpdateRank(BattleEnd end, int winStreak)
    {
        if (!end.IsWon)
            return ladder.RecordResult(false, -(IsAgainstComputer ? rank.losing_point_npc : rank.losing_point), 0, 0);

        var ranksAbove = Math.Max(0, end.OpponentRank - rank.ID);
        return ladder.RecordResult(true, IsAgainstComputer ? rank.winning_point_npc : rank.winning_point,
            streakBonus: winStreak > 1 ? rank.winning_streak_bonus : 0, gapBonus: Math.Min(ranksAbove * PointsPerRank, MaxGapBonus));
    }

    void AddBattlePoints(bool isWon)
    {
        var (won, lost) = (battle.Kind, IsAgainstComputer) switch
        {
            (BattleKind.FREE_MATCHI, false) => (rank.free_battle_point_win, rank.free_battle_point_lost),
            (BattleKind.FREE_MATCHI, true) => (rank.free_battle_point_win_npc, rank.free_battle_point_lost_npc),
            (BattleKind.RANK_MATCHI, false) => (rank.battle_point_win, rank.battle_point_lost),
            (BattleKind.RANK_MATCHI, true) => (rank.battle_point_win_npc, rank.battle_point_lost_npc),
            (BattleKind.STORY, _) => (rank.scenario_battle_point_win, rank.scenario_battle_point_lost),
            (BattleKind.FREE, _) => (rank.com_battle_point_win, rank.com_battle_point_lost),
            _ => (0, 0),
        };
        player.EarnBattlePoints(isWon ? won : lost, battle.Leader);
    }

    void CountVictory()
    {
        if (battle.Kind == BattleKind.FREE_MATCHI && !IsAgainstComputer)
            player.PlayerMatchWins++;
        if (battle.Kind != BattleKind.RANK_MATCHI)
            return;

        var leader = player.GetOrAddLeaderRecord(battle.Leader);
        leader.Wins++;
        leader.MonthlyWins++;
    }
}
