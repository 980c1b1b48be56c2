using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>The clans and their leaders.</summary>
static class Clans
{
    static readonly (ClanId Id, string Name)[] All = [(ClanId.Chu, "Chu"), (ClanId.Han, "Han"), (ClanId.Qin, "Qin"), (ClanId.Wei, "Wei")];

    static readonly (int Card, string Deck, string Description, string Story)[] Leaders =
    [
        (100001, "Storm of Chu", "His riders run down all in their way. When he is hurt, his men strike harder.",
            "Xiang Yu, from the sunk boats of Julu to the last ferry of Wujiang. Liu Bang's story comes next."),
        (100171, "The Long Table", "Heals whenever somebody joins him. Fills the board, and outlasts the storm.",
            "How Liu Bang, a village constable, came late to a feast and left with an empire."),
        (100321, "Lamp and Fan", "A wooden ox brings him points, and points that he saves turn into arrows.",
            "Zhuge Liang, from a straw hut to the autumn wind on Wuzhang Plains."),
        (100491, "The Plum Orchard", "Where many fall, new men come to him. Takes, borrows and shoots as he rides.",
            "Cao Cao: a capable minister in peace, a cunning hero in chaos."),
        (100661, "Sleeves and Blades", "Her song takes the strength from enemy arms, while the riders do their work.",
            "The war as Yu Ji saw it, from the tent of the man who lost it."),
        (100821, "Six Hundred Thousand", "Spearmen and swordsmen who mend while they march. Slow, and hard to stop.",
            "Wang Jian, an old general, is asked to end what young ones began."),
        (100981, "One Law under Heaven", "Two units earn him a point every turn. Walls, engines and order.",
            "Ying Zheng: six kingdoms, ten years, one throne, and a sea that gives no herb."),
        (101141, "The Closed Gate", "Shields one of his men every turn. Waits, and lets the others break.",
            "Sima Yi outlived three masters and one rival, and that was enough."),
    ];

    public static void Fill(DATAPOOL pool)
    {
        var leaders = Leaders.Select(leader => (leader, Card: CardBook.All.First(card => card.Id == leader.Card))).ToArray();
        pool.sd_Clan = [.. All.Select(clan => new Clan
        {
            ID = (int)clan.Id, name = clan.Name, leaderid = [.. leaders.Where(row => row.Card.Clan == clan.Id).Select(row => row.Card.Id)],
        })];
        pool.sd_Leader = [.. leaders.Select(row => new Leader
        {
            ID = row.Card.Id, card_id = row.Card.Id, name = row.Card.Name, mordan = (int)row.Card.Clan, version = 1,
            description = row.leader.Description, scenario_description = row.leader.Story,
            deck_name = row.leader.Deck, deck_gra_id = $"deck-{row.Card.Id}", leader_gra_id = row.Card.Id,
        })];
    }
}
