using Morvesk.Content.Art.Cards;
using Card = staticdata.Card;

namespace Morvesk.ArtSheets;

/// <summary>Cards of every kind, as the game's data could hold them.</summary>
static class SampleCards
{
    static readonly int[] Troops = [101, 201, 301, 401, 501, 601];

    public static IEnumerable<Card> Soldiers =>
        from row in Enumerable.Range(0, 8)
        from troop in Enumerable.Range(0, Troops.Length)
        let id = 100 + row * 10 + troop
        select new Card
        {
            ID = id, gra_id = id, name = $"Card {id}", attribute = Troops[troop], belonging = row / 2 + 1, rarity = row % 4 + 1, sex = row % 4 == 2 ? 2 : 1,
            cost = row % 4 + 2, atk = 1 + (row + troop) % 5, hp = 2 + (row * 3 + troop) % 6, type = 1,
        };

    public static IEnumerable<Card> Treasures =>
        from treasure in Enum.GetNames<Treasure>()
        select new Card { ID = 900, name = treasure, attribute = 9999, rarity = treasure.Length % 4 + 1, cost = 2 };

    public static Card CreateHero(string name, int index) =>
        new() { ID = 500 + index, gra_id = 500 + index, name = name, attribute = index % 3 == 0 ? 301 : 201, belonging = 1, rarity = 4, cost = 6, atk = 6, hp = 7, type = 1 };
}
