using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>How a battle ended for one of its players.</summary>
/// <param name="Stats">What the player did; null if they left. They earn nothing then, or giving up would be the fastest way to points.</param>
/// <param name="OpponentRank">0 for the computer.</param>
sealed record BattleEnd(bool IsWon, QaAchievement? Stats, int OpponentRank = 0, bool IsCheat = false)
{
    public static readonly BattleEnd
        GivenUp = new(false, null),
        Cheated = GivenUp with { IsCheat = true };
}
