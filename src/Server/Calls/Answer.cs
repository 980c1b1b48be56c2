namespace Morvesk.Server;

/// <summary>
/// The fields of the game's data pool that an answer sets, by name. The game keeps the old value of every other field, so to clear one, send null, 0
/// or empty.
/// </summary>
sealed class Answer : Dictionary<string, object?>
{
    /// <summary>For methods that change the player or their currencies.</summary>
    public Answer WithPlayer(Call call)
    {
        this[nameof(DATAPOOL.pc)] = PlayerSummary.Of(call);
        this[nameof(DATAPOOL.details)] = PlayerSummary.GetPurchaseDetails(call);
        this[nameof(DATAPOOL.solved_puzzles)] = call.Player.SolvedPuzzles;
        return this;
    }

    /// <summary>Only for methods after which the game looks for changed cards: elsewhere they would be counted twice.</summary>
    public Answer WithChangedCards(Call call)
    {
        this[nameof(DATAPOOL.update_user_card)] = call.Player.Cards.GetChanged();
        return this;
    }

    /// <summary>For methods that give items of any kind.</summary>
    public Answer WithDecksAndItems(Call call)
    {
        this[nameof(DATAPOOL.user_decks)] = call.Player.Decks.Decks;
        this[nameof(DATAPOOL.sleeve_list)] = call.Player.Sleeves;
        this[nameof(DATAPOOL.user_emblem)] = call.Player.Emblems;
        this[nameof(DATAPOOL.user_title)] = call.Player.Titles;
        this[nameof(DATAPOOL.gacha_ticket)] = call.Player.Purse.Tickets;
        return this;
    }
}
