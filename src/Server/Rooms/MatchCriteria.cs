namespace Morvesk.Server;

/// <summary>Decides which players are matched in a search.</summary>
static class MatchCriteria
{
    /// <summary>How many ranks apart two players may be at first. It grows by one each second.</summary>
    const int InitialMaxGap = 1;

    /// <summary>Whether the player searches for any opponent, as opposed to meeting friends in a room.</summary>
    public static bool IsSearch(this BattleKind kind) => kind is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI;

    /// <summary>How many ranks apart two players are; 0 unless the battle is ranked.</summary>
    public static int GetMatchDistance(this Ticket ticket, Ticket other) =>
        ticket.Kind == BattleKind.RANK_MATCHI ? Math.Abs(ticket.Player.Rank - other.Player.Rank) : 0;

    /// <summary>Whether two players who search for the same kind of battle are close enough in rank.</summary>
    /// <param name="wait">How long the first of the two has waited.</param>
    public static bool CanMatch(this Ticket ticket, Ticket other, TimeSpan wait) => ticket.GetMatchDistance(other) <= InitialMaxGap + wait.TotalSeconds;
}
