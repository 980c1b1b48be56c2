namespace Morvesk.Server;

/// <summary>The decks of the computer.</summary>
static class Opponents
{
    const int Practice = 1; // type

    /// <summary>Those against whom the player may practise.</summary>
    public static practice_list[] Open(Call call) =>
    [
        .. from opponent in call.Data.sd_EnemyDeck
           where opponent.type == Practice && opponent.open_num == 0
           select new practice_list { general_card_id = opponent.general_card_id, enemy_deck_id = opponent.ID },
    ];

    public static EnemyDeck Chosen(Call call, int id) =>
        Open(call).Any(open => open.enemy_deck_id == id)
            ? Array.Find(call.Data.sd_EnemyDeck, opponent => opponent.ID == id)!
            : throw new Refusal(ErrorCode.Battle, message: "This opponent does not fight yet.");

    /// <summary>Who stands in for a person of the player's rank.</summary>
    public static EnemyDeck Nearest(Call call)
    {
        var nearest = call.Data.sd_EnemyDeck.Where(opponent => opponent.type == Practice)
            .GroupBy(opponent => Math.Abs(opponent.rank_id - call.Player.Rank)).MinBy(group => group.Key)!;
        return Random.Shared.GetItems([.. nearest], 1)[0];
    }
}
