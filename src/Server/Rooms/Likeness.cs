namespace Morvesk.Server;

/// <summary>Who suits whom when players look for an opponent.</summary>
static class Likeness
{
    /// <summary>How far apart their ranks may be at once. It grows by one each second.</summary>
    const int LargestGap = 1;

    /// <summary>Whether a room is open to anybody who looks for a battle of its kind.</summary>
    public static bool IsSearch(this BattleKind kind) => kind is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI;

    /// <summary>How many ranks lie between them. Only ranked battles ask for it.</summary>
    public static int GapTo(this Ticket one, Ticket other) => one.Kind == BattleKind.RANK_MATCHI ? Math.Abs(one.Player.Rank - other.Player.Rank) : 0;

    /// <param name="wait">Of the one who has waited longer.</param>
    public static bool Suits(this Ticket one, Ticket other, TimeSpan wait) => one.GapTo(other) <= LargestGap + wait.TotalSeconds;
}
