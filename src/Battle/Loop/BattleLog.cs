using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>One line of the battle log.</summary>
/// <param name="uid">The unit whose face is beside the text; 0 or −1 for the leader.</param>
/// <param name="turnstart">Only separates two turns; the text is not shown.</param>
public sealed record BattleLog(Actor actor, int uid, string text, bool turnstart = false);
