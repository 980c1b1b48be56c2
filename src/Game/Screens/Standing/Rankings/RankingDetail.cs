namespace Morvesk;

/// <summary>A row of a ranking: a player, or a card in the ranking of cards.</summary>
/// <param name="number">Place in the ranking.</param>
/// <param name="rid">The id of the player's rank.</param>
/// <param name="pointtext">The score as text.</param>
public sealed record RankingDetail(
    int number, string name, string pointtext, string uid = "", int rid = 0, int emblemid = 0, int titleid = 0, int cardid = 0);
