namespace Morvesk.Server;

/// <summary>Counts per month in how many battles each card was in a player's deck. The counts are stored like a leaderboard, with cards as players.</summary>
static class CardUsage
{
    const int AllBattles = 0; // stored in place of a card id

    public static void RecordDeck(Call call, int[] deck)
    {
        foreach (var card in deck.Append(AllBattles))
            call.Db.Execute(
                $"""
                INSERT INTO standing (player, month, board, part, score) VALUES ({card}, {call.Month}, {(int)LeaderboardKind.CardUsage}, 0, 1)
                ON CONFLICT DO UPDATE SET score = score + 1
                """);
    }

    public static ranking_info[] GetTopRows(Call call, int month)
    {
        var counts = call.Db.Query(row => (Card: row.GetInt32(0), Battles: row.GetInt32(1)),
            $"""
            SELECT player, score FROM standing WHERE month = {month} AND board = {(int)LeaderboardKind.CardUsage} AND part = 0
            ORDER BY score DESC, player LIMIT {Leaderboard.Size + 1}
            """);
        if (counts is not [(AllBattles, var all), .. var cards])
            return [];
        cards.RemoveAll(card => call.Data.FindCard(card.Card) is null); // removed from the game
        return
        [
            .. cards.Select(card => new ranking_info
            {
                rank = 1 + cards.Count(other => other.Battles > card.Battles), card_id = card.Card, rate = (int)(card.Battles * 10000L / all),
            }),
        ];
    }
}
