namespace Morvesk.Server;

/// <summary>The starting equipment: prebuilt decks with their cards, all leaders, and some currency.</summary>
static class NewPlayer
{
    /// <summary>The sleeve that everyone owns.</summary>
    public const int Sleeve = 1;

    const int WelcomeCopper = 300;

    /// <summary>Liu Bang, whose cards the player used in the tutorial.</summary>
    const int FirstLeader = 100171;

    static readonly (int Currency, int Number)[] purse = [(ItemKind.Copper, 1000), (ItemKind.Jade, 100), (ItemKind.PackTickets, 10), (ItemKind.Merit, 500)];

    public static Player Create(string name, Call call)
    {
        var data = call.Data;
        var player = new Player
        {
            Name = name,
            Joined = call.Time,
            LastSeen = call.Time,
            TutorialId = call.FirstTutorialStep,
            TipsRead = call.FirstTutorialStep == TutorialStep.TUTORIAL_FINISH ? TipsPage.FirstVisitPages : [],
            Rank = data.sd_RankTable.MinBy(rank => rank.ID)?.ID ?? 1,
            Sleeves = [Sleeve],
            Emblems = [.. data.sd_ItemEmblem.Take(1).Select(emblem => emblem.ID)],
            Titles = [.. data.sd_ItemTitle.Take(1).Select(title => title.ID)],
        };
        player.Emblem = player.Emblems.FirstOrDefault();
        player.Title = player.Titles.FirstOrDefault();

        GiveLeaders(player, data);
        foreach (var deck in data.sd_ConstructionDeck.Where(deck => deck.login_create != 0))
        {
            foreach (var (card, copies) in deck.GetCardIds().CountBy(id => id))
                player.Cards.EnsureCount(card, copies);
            player.Decks.Add(deck.ToUserDeck());
        }
        player.Decks.LastUsed = player.Decks.Decks.Find(deck => deck.general_card_id == FirstLeader)?.deck_id ?? player.Decks.LastUsed;

        foreach (var (currency, number) in purse)
            player.Purse.Add(currency, currency, number, call.Now);
        player.Presents.Add("Welcome! Take your place among the lords.", ItemKind.Copper, ItemKind.Copper, WelcomeCopper, call.Time);
        return player;
    }

    /// <summary>Everyone has every leader, even one added after they joined.</summary>
    public static void GiveLeaders(Player player, DATAPOOL data)
    {
        foreach (var leader in data.sd_Leader)
            player.Cards.EnsureCount(leader.card_id, 1);
    }
}
