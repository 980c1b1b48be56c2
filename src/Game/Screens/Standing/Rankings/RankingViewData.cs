namespace Morvesk;

/// <summary>A board as the server has told it.</summary>
/// <param name="start_time">Of its month, in epoch seconds like the others; 0 when it has none.</param>
/// <param name="update_time">Of the answer.</param>
/// <param name="own_rank">The player's row, counted from 1; 0 when he is not among them.</param>
/// <param name="own">His own row, wherever he is; none when he is on no place at all.</param>
public sealed record RankingViewData(long start_time, long end_time, long update_time, int own_rank, RankingDetail? own, RankingDetail[] ranking);
