namespace Morvesk.Server;

/// <summary>The computer's decks. Beating a leader's easy deck unlocks the next one.</summary>
static class Opponents
{
    const int Practice = 1; // type
    const int Easy = 1; // difficulty

    /// <summary>The opponents that the player may practise against.</summary>
    public static practice_list[] GetUnlocked(Call call) =>
    [
        .. from opponent in GetAll(call)
           where IsUnlocked(call, opponent)
           select new practice_list
           {
               general_card_id = opponent.general_card_id,
               enemy_deck_id = opponent.ID,
               new_flg = call.Player.NewOpponents.Contains(opponent.ID) ? 1 : 0,
           },
    ];

    public static EnemyDeck GetChosen(Call call, int id) =>
        GetAll(call).FirstOrDefault(opponent => opponent.ID == id && IsUnlocked(call, opponent))
        ?? throw new Refusal(ErrorCode.Battle, message: "This opponent does not fight yet.");

    /// <summary>A computer opponent that replaces a person of the player's rank, with a leader other than the player's if possible.</summary>
    /// <param name="avoidedLeader">Card id.</param>
    public static EnemyDeck PickNearestInRank(Call call, int avoidedLeader)
    {
        EnemyDeck[] others = [.. GetAll(call).Where(opponent => opponent.general_card_id != avoidedLeader)];
        var nearest = (others.Length > 0 ? others : GetAll(call)).GroupBy(opponent => Math.Abs(opponent.rank_id - call.Player.Rank)).MinBy(group => group.Key)!;
        return Random.Shared.GetItems([.. nearest], 1)[0];
    }

    /// <summary>How well the computer plays a deck: like the same leader's deck of this difficulty, but gently in a player's first battles.</summary>
    /// <returns>AIPattern id.</returns>
    public static int GetPlayStyle(Call call, EnemyDeck deck, int difficulty)
    {
        if (deck.difficulty == Easy && difficulty == Easy && call.Player.BeatenOpponents.Count < FirstBattles.GentleWins)
            return FirstBattles.GentlePlayStyleId;
        return (GetAll(call).FirstOrDefault(other => other.general_card_id == deck.general_card_id && other.difficulty == difficulty) ?? deck).pattern_id;
    }

    /// <summary>Records a victory of the player.</summary>
    /// <returns>The opponents that this unlocks.</returns>
    public static int[] RecordVictory(Call call, int opponent)
    {
        var player = call.Player;
        if (player.BeatenOpponents.Contains(opponent))
            return [];

        var locked = GetAll(call).Where(other => !IsUnlocked(call, other)).ToList();
        player.BeatenOpponents.Add(opponent);
        int[] unlocked = [.. locked.Where(other => IsUnlocked(call, other)).Select(other => other.ID)];
        player.NewOpponents.AddRange(unlocked);
        return unlocked;
    }

    static IEnumerable<EnemyDeck> GetAll(Call call) => call.Data.sd_EnemyDeck.Where(opponent => opponent.type == Practice);

    static bool IsUnlocked(Call call, EnemyDeck opponent) => opponent.open_num == 0 || opponent.open_num <= call.Data.sd_EnemyDeck.Count(
        other => other.general_card_id == opponent.general_card_id && call.Player.BeatenOpponents.Contains(other.ID));
}
