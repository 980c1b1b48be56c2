using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>One line of what has happened in the battle.</summary>
/// <param name="uid">The unit whose face stands beside it; 0 or −1 for the leader's.</param>
/// <param name="turnstart">It only parts two turns; its text is not shown.</param>
public sealed record BattleLog(Actor actor, int uid, string text, bool turnstart = false);
