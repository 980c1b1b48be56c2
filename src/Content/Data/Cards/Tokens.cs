using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>Units that other cards create; in no pack and no deck.</summary>
static class Tokens
{
    public static readonly CardDraft SonOfTheRiver =
        Unit(170010, "Son of the River", "江東子弟", "Jiāngdōng Zǐdì", Infantry, Common, cost: 1, attack: 2, health: 1)
        .Flavour("Eight thousand crossed the river. None went home.");

    public static readonly CardDraft HomesickSoldier =
        Unit(170020, "Homesick Soldier", "思鄉卒", "Sīxiāng Zú", Infantry, Common, cost: 2, attack: 1, health: 1)
        .Flavour("He hums a song of the south.");

    public static readonly CardDraft TerracottaGuard =
        Unit(170030, "Terracotta Guard", "兵馬俑", "Bīngmǎyǒng", Spears, Common, cost: 2, attack: 1, health: 3)
        .Flavour("No two have the same face.");

    public static readonly CardDraft StrawMan =
        Unit(170040, "Straw Man", "草人", "Cǎorén", Spears, Common, cost: 1, attack: 0, health: 2)
        .Flavour("He has caught a hundred thousand arrows and never complained.");

    public static readonly CardDraft Volunteer =
        Unit(170050, "Volunteer", "義兵", "Yìbīng", Spears, Common, cost: 1, attack: 1, health: 2)
        .Flavour("He brought his own hoe.");

    public static readonly CardDraft WoodenOx =
        Unit(170060, "Wooden Ox", "木牛", "Mùniú", Engine, Common, cost: 1, attack: 0, health: 2)
        .When(TurnStarts, GainPoints(1))
        .Flavour("It carries rice for a year and eats none of it.");

    public static readonly CardDraft WildHorse =
        Unit(170070, "Wild Horse", "野馬", "Yěmǎ", Cavalry, Common, cost: 1, attack: 1, health: 1)
        .Flavour("Whoever can hold on may keep it.");

    public static readonly CardDraft LotusNezha =
        Hero(170080, "Nezha of the Lotus", "蓮花哪吒", "Liánhuā Nézhā", Spears, Epic, cost: 3, attack: 5, health: 4)
        .Flavour("His master made him new, of lotus roots and leaves.");

    public static readonly CardDraft[] Cards =
        [SonOfTheRiver, HomesickSoldier, TerracottaGuard, StrawMan, Volunteer, WoodenOx, WildHorse, LotusNezha];
}
