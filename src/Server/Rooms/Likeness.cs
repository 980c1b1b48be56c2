namespace Morvesk.Server;

/// <summary>Decides which players are matched in a search.</summary>
static class Likeness
{
    /// <summary>How many ranks apart two players may be at first. It grows by one each second.</summary>
    const int LargestGap = 1;

    /// <summary>Whether the player searches for any opponent, as opposed to meeting friends in a room.</summary>
    public static bool IsSearch(this BattleKind kind) => kind is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI;

    /// <summary>How many ranks apart two players are; 0 unless the battle is ranked.</summary>
    public static int GapTo(this Ticket one, Ticket other) => one.Kind == BattleKind.RANK_MATCHI ? Math.Abs(one.Player.Rank - other.Player.Rank) : 0;

    /// <param name="wait">How long the first of the two has waited.</param>
    public static bool Suits(this Ticket one, Ticket other, TimeSpan wait) => one.GapTo(other) <= LargestGap + wait.TotalSeconds;
}
