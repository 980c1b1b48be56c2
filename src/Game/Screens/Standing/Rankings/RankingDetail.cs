namespace Morvesk;

/// <summary>A row of a board: a player, or a card on the board of cards.</summary>
/// <param name="number">The place.</param>
/// <param name="rid">Of the player's rank.</param>
/// <param name="pointtext">The score as it is read.</param>
public sealed record RankingDetail(
    int number, string name, string pointtext, string uid = "", int rid = 0, int emblemid = 0, int titleid = 0, int cardid = 0);
