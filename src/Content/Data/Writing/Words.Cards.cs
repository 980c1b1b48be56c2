namespace Morvesk.Content.Data.Writing;

// Every card definition starts with one of these. A card's number is permanent: players' collections and decks contain it.
public static partial class Words
{
    public static CardDraft Leader(int id, string name, string chineseName, string pinyin, int attack, int health) =>
        new(id, name, chineseName, pinyin, SoldierKind.Leader, Epic, 0, attack, health);

    /// <summary>Soldiers without a name, of which many can stand on the board.</summary>
    public static CardDraft Unit(int id, string name, string chineseName, string pinyin, int troop, CardRarity rarity, int cost, int attack, int health) =>
        new(id, name, chineseName, pinyin, troop, rarity, cost, attack, health);

    /// <summary>A person: each side can have only one copy on the board, and others can challenge them.</summary>
    public static CardDraft Hero(int id, string name, string chineseName, string pinyin, int troop, CardRarity rarity, int cost, int attack, int health) =>
        new(id, name, chineseName, pinyin, troop, rarity, cost, attack, health) { Group = id };

    /// <summary>The three levels of one treasure. Mixing copies leads from one to the next.</summary>
    /// <param name="first">How rare the first level is; each further one is rarer by a step.</param>
    public static CardDraft[] Treasure(int id, string name, string chineseName, string pinyin, CardRarity first, int cost, Func<int, Step[]> createSteps,
        string story) =>
        [.. new[] { 1, 2, 3 }.Select(level =>
            new CardDraft(id + level, level switch { 1 => name, 2 => $"{name} II", _ => $"{name} III" }, chineseName, pinyin, SoldierKind.Treasure,
                (CardRarity)Math.Min((int)first + level - 1, (int)Epic), cost, 0, 0) { Group = id, TreasureLevel = level }
                .When(Played, createSteps(level)).WithAbilityName(name).Flavour(story))];
}
