namespace Morvesk.Server;

static class Decks
{
    public static Answer Update(Call call, DeckUpdate param)
    {
        var deck = new user_decks
        {
            deck_id = param.deck_id,
            deck_name = param.deck_name,
            general_card_id = param.general_card_id,
            adjutant_general_card_ids = param.adjutant_general_card_ids,
            deck_card_ids = [.. param.deck_card_ids.Where(id => id != 0)],
            sleeve = param.sleeve,
        };
        DeckRules.Check(deck, call.Player, call.Data);
        if (deck.deck_id != 0)
            call.Player.Decks.Replace(deck);
        else if (call.Player.Decks.Decks.Count < MaxDecks.Of(call.Data))
            call.Player.Decks.Add(deck);
        else
            throw new Refusal(ErrorCode.Deck, message: "There is no room for another deck.");
        return CreateChangedDeckAnswer(deck);
    }

    public static Answer Rename(Call call, DeckNameUpdate param)
    {
        DeckRules.CheckName(param.deck_name);
        var deck = call.Player.Decks[param.deck_id];
        deck.deck_name = param.deck_name;
        return CreateChangedDeckAnswer(deck);
    }

    public static Answer ChangeSleeve(Call call, DeckSleeveUpdate param)
    {
        DeckRules.CheckSleeve(param.sleeve, call.Player);
        var deck = call.Player.Decks[param.deck_id];
        deck.sleeve = param.sleeve;
        return CreateChangedDeckAnswer(deck);
    }

    public static Answer Delete(Call call, DeckDelete param)
    {
        call.Player.Decks.Remove(param.deck_id);
        return new Answer { [nameof(DATAPOOL.delete_deck_id)] = param.deck_id };
    }

    /// <summary>Returns a code that lets anybody copy the deck.</summary>
    public static Answer Share(Call call, OutputDeckCode param)
    {
        var deck = call.Player.Decks[param.deck_id];
        var record = Json.Write(new user_decks
        {
            general_card_id = deck.general_card_id,
            adjutant_general_card_ids = deck.adjutant_general_card_ids,
            deck_card_ids = deck.deck_card_ids,
        });
        var code = ReadableCode.Of(record);
        if (call.Db.Execute($"INSERT OR IGNORE INTO deck_code (code, deck) VALUES ({code}, {record})") > 0)
            call.Limits.NewDeckCodes.Acquire(call.Sender);
        return new Answer { [nameof(DATAPOOL.deck_code)] = code };
    }

    public static Answer GetByCode(Call call, DeckCode param)
    {
        var code = ReadableCode.TrimAndUppercase(param.deck_code);
        if (code.Length > 0 && Array.Find(call.Data.sd_ConstructionDeck, deck => deck.deck_code == code) is { } prebuilt)
            return CreateNewDeckAnswer(prebuilt.ToUserDeck());
        var record = call.Db.Value<string>($"SELECT deck FROM deck_code WHERE code = {code}") ?? throw new Refusal(ErrorCode.DeckCode);
        return CreateNewDeckAnswer(Json.Read<user_decks>(record));
    }

    public static Answer Suggest(Call call, AutoDeck param) => CreateNewDeckAnswer(DeckBuilder.Build(param.general_card_id, call.Player, call.Data));

    static Answer CreateChangedDeckAnswer(user_decks deck) => new() { [nameof(DATAPOOL.update_deck)] = deck };

    static Answer CreateNewDeckAnswer(user_decks deck)
    {
        deck.sleeve = 1;
        return new() { [nameof(DATAPOOL.create_deck)] = deck };
    }
}
