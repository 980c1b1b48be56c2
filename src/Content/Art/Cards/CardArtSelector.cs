using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using Card = staticdata.Card;

namespace Morvesk.Content.Art.Cards;

/// <summary>Chooses everything that a card's pictures need. The same card always looks the same.</summary>
public static class CardArtSelector
{
    const int Woman = 2;

    static readonly (string Word, Treasure Treasure)[] Treasures =
    [
        ("wine", Treasure.Wine), ("jar", Treasure.Jars), ("map", Treasure.Map), ("thunder", Treasure.Bomb),
        ("seal", Treasure.Seal), ("sword", Treasure.Sword), ("blade", Treasure.Sword), ("horse", Treasure.Horse), ("steed", Treasure.Horse), ("hare", Treasure.Horse),
        ("bow", Treasure.Bow), ("arrow", Treasure.Arrows), ("drum", Treasure.Drum), ("fire", Treasure.Fire), ("flame", Treasure.Fire), ("burn", Treasure.Fire),
        ("torch", Treasure.Fire), ("boat", Treasure.Ship), ("ship", Treasure.Ship), ("fleet", Treasure.Ship), ("river", Treasure.Ship), ("fort", Treasure.Gate),
        ("gate", Treasure.Gate), ("wall", Treasure.Gate), ("pass", Treasure.Gate), ("fan", Treasure.Fan), ("wind", Treasure.Fan), ("banner", Treasure.Banner),
        ("flag", Treasure.Banner), ("standard", Treasure.Banner), ("gold", Treasure.Gold), ("silver", Treasure.Gold), ("tribute", Treasure.Gold), ("bribe", Treasure.Gold),
        ("gourd", Treasure.Gourd), ("medicine", Treasure.Gourd), ("elixir", Treasure.Gourd), ("herb", Treasure.Gourd), ("armour", Treasure.Helmet),
        ("helmet", Treasure.Helmet), ("jade", Treasure.Orb), ("pearl", Treasure.Orb), ("orb", Treasure.Orb), ("mirror", Treasure.Orb), ("vessel", Treasure.Vessel),
        ("cauldron", Treasure.Vessel), ("tripod", Treasure.Vessel), ("zither", Treasure.Zither), ("song", Treasure.Zither), ("lute", Treasure.Zither),
        ("scroll", Treasure.Scroll), ("book", Treasure.Scroll), ("art", Treasure.Scroll), ("letter", Treasure.Scroll),
    ];

    public static CardArt Choose(Card card)
    {
        var dice = new Dice(card.ID);
        var clan = ClanStyle.ForClan(card.belonging);
        var art = new CardArt
        {
            Name = card.name, Seed = card.ID, Rarity = (Rarity)Math.Clamp(card.rarity - 1, 0, 3), Troop = GetTroopIcon(card.attribute),
            Cost = card.cost, Attack = card.atk, Health = card.hp, IsLeader = card.attribute == SoldierKind.Leader,
            Scene = dice.Pick<Scenery.BackdropKind>(clan.Lands),
        };
        if (art.Troop == Icon.Treasure)
            return art with { Treasure = FindTreasure(card.name) ?? PickTreasure(card) };

        var role = ChooseRole(card, art, dice);
        var look = Heroes.Find(card.name) is { } hero
            ? EquipHero(hero, role, card.ID)
            : LookSelector.Choose(role, clan.CreateVariation(dice), card.ID, clan.Emblem, card.sex == Woman, isGeneral: art.Rarity >= Rarity.Rare);
        return art with { Figure = look, Stance = ChooseStance(look, art, dice) };
    }

    /// <summary>The picture that a treasure's name suggests, or null if none of its words is known.</summary>
    public static Treasure? FindTreasure(string name)
    {
        var words = name.ToLowerInvariant().Split(' ', '-');
        foreach (var (word, treasure) in Treasures)
            if (words.Any(part => part.StartsWith(word)))
                return treasure;
        return null;
    }

    /// <summary>The sign of a soldier type.</summary>
    public static Icon GetTroopIcon(int attribute) => attribute switch
    {
        SoldierKind.Leader => Icon.Leader,
        SoldierKind.Spears => Icon.Spear,
        SoldierKind.Cavalry => Icon.Cavalry,
        SoldierKind.MountedArchers => Icon.HorseArcher,
        SoldierKind.Archers => Icon.Archer,
        SoldierKind.SiegeEngine => Icon.Siege,
        _ when SoldierKind.IsTreasure(attribute) => Icon.Treasure,
        _ => Icon.Infantry,
    };

    static Role ChooseRole(Card card, CardArt art, Dice dice)
    {
        var isThinker = art.Rarity >= Rarity.Rare && card.atk * 2 <= card.hp && dice.Chance(0.7f);
        return art.Troop switch
        {
            Icon.Leader => Role.Leader,
            Icon.Cavalry => Role.Cavalry,
            Icon.HorseArcher => Role.HorseArcher,
            Icon.Archer => dice.Pick(Role.Archer, Role.Archer, Role.Crossbowman),
            Icon.Siege when art.Rarity < Rarity.Rare => Role.Engineer,
            _ when isThinker => card.sex == Woman ? Role.Lady : Role.Strategist,
            Icon.Spear => Role.Spearman,
            Icon.Siege => Role.Leader,
            _ => dice.Pick(Role.Swordsman, Role.Swordsman, Role.Swordsman, Role.StandardBearer),
        };
    }

    /// <summary>A hero rides or shoots when the card's soldier type does, and walks when it doesn't.</summary>
    static PuppetLook EquipHero(PuppetLook hero, Role role, int seed) => role switch
    {
        Role.Cavalry => hero with { Horse = hero.Horse ?? LookSelector.PickHorseColour(seed) },
        Role.HorseArcher => hero with { Horse = hero.Horse ?? LookSelector.PickHorseColour(seed), Weapon = Weapon.Bow },
        Role.Archer or Role.Crossbowman => hero with { Horse = null, Weapon = Weapon.Bow, HasShield = false },
        _ => hero with { Horse = null },
    };

    static Stance ChooseStance(PuppetLook look, CardArt art, Dice dice) => look.Weapon switch
    {
        Weapon.Bow or Weapon.Crossbow => Stance.Combat,
        _ when look.Horse is not null => dice.Pick(Stance.Idle, Stance.Charge, Stance.Charge),
        _ when art.Rarity >= Rarity.Uncommon && look.Garment != Garment.Robe => dice.Pick(Stance.Idle, Stance.Idle, Stance.Charge),
        _ => Stance.Idle,
    };

    // The three levels of one treasure share their picture.
    static Treasure PickTreasure(Card card) => (Treasure)new Dice(card.same_unit > 0 ? card.same_unit : card.ID).Below(Enum.GetValues<Treasure>().Length);
}
