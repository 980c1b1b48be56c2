namespace Morvesk;

/// <summary>A ranking as the server sent it.</summary>
/// <param name="start_time">The start of its month, in epoch seconds like the others; 0 if it has none.</param>
/// <param name="update_time">The time of the answer.</param>
/// <param name="own_rank">The player's row, counted from 1; 0 if it is not among them.</param>
/// <param name="own">The player's own row, wherever it is; null if they have no place.</param>
public sealed record RankingViewData(long start_time, long end_time, long update_time, int own_rank, RankingDetail? own, RankingDetail[] ranking);
