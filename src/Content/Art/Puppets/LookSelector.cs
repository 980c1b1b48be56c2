using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Chooses a look from a role, clan colours and a seed, so that every card always keeps its own face.</summary>
public static class LookSelector
{
    static readonly SKColor[] HorseColours =
        [new(0x9A, 0x4A, 0x24), new(0x3A, 0x2A, 0x28), new(0xE9, 0xDC, 0xC2), new(0xB8, 0x3A, 0x22), new(0x7C, 0x6A, 0x5C), new(0xC0, 0x86, 0x48)];

    public static SKColor PickHorseColour(int seed) => new Dice(seed).Pick<SKColor>(HorseColours);

    /// <param name="isGeneral">Generals are more richly dressed than soldiers.</param>
    public static PuppetLook Choose(Role role, ClanColours colours, int seed, string emblem = "漢", bool isWoman = false, bool isGeneral = false)
    {
        var dice = new Dice(seed * 31 + (int)role);
        var look = new PuppetLook
        {
            Role = role,
            Colours = colours,
            Emblem = emblem,
            IsWoman = isWoman || role == Role.Lady,
            Build = dice.Between(0.92f, 1.12f),
            FaceLength = dice.Between(0.93f, 1.07f),
            Shape = dice.Pick(FaceShape.Noble, FaceShape.Noble, FaceShape.Fierce, FaceShape.Gentle),
            Mark = dice.Pick(FaceMark.None, FaceMark.None, FaceMark.None, FaceMark.None, FaceMark.Scar, FaceMark.EyePatch, FaceMark.Wrinkles,
                FaceMark.Mole, FaceMark.Tattoo),
            Beard = dice.Pick(Beard.None, Beard.Moustache, Beard.Goatee, Beard.Long, Beard.Full),
            Pattern = dice.Pick(CutPattern.Scales, CutPattern.Coins, CutPattern.Lattice, CutPattern.Studs, CutPattern.Waves),
            SecondPattern = dice.Pick(CutPattern.Meander, CutPattern.Clouds, CutPattern.Petals, CutPattern.Waves),
        };
        look = role switch
        {
            Role.Leader => look with
            {
                Garment = Garment.Armour, HasCloak = true, HasBackFlags = dice.Chance(0.5f),
                Headgear = dice.Pick(Headgear.Feathered, Headgear.General, Headgear.Crown, Headgear.Winged, Headgear.Horned),
                Weapon = dice.Pick(Weapon.Glaive, Weapon.Halberd, Weapon.Sword, Weapon.Axe, Weapon.DaggerAxe),
                Face = dice.Pick(FacePaint.Plain, FacePaint.Plain, FacePaint.Red, FacePaint.White, FacePaint.Black),
            },
            Role.Spearman => AsSoldier(look, dice, dice.Pick(Weapon.Spear, Weapon.Spear, Weapon.DaggerAxe)),
            Role.Swordsman => AsSoldier(look, dice, dice.Pick(Weapon.Sword, Weapon.Sword, Weapon.Mace)) with { HasShield = true },
            Role.Cavalry => look with
            {
                Garment = Garment.Armour, Horse = dice.Pick<SKColor>(HorseColours),
                Headgear = dice.Pick(Headgear.Soldier, Headgear.General, Headgear.FurHat, Headgear.MailHood, Headgear.Beast),
                Weapon = dice.Pick(Weapon.Spear, Weapon.Spear, Weapon.Glaive, Weapon.Halberd),
            },
            Role.HorseArcher => look with
            {
                Garment = dice.Pick(Garment.Armour, Garment.Tunic), Horse = dice.Pick<SKColor>(HorseColours), Weapon = Weapon.Bow,
                Headgear = dice.Pick(Headgear.FurHat, Headgear.FurHat, Headgear.Headband, Headgear.Turban, Headgear.Beast),
            },
            Role.Archer => AsSoldier(look, dice, Weapon.Bow),
            Role.Crossbowman => AsSoldier(look, dice, Weapon.Crossbow),
            Role.Engineer => AsSoldier(look, dice, Weapon.Hammer) with { Headgear = dice.Pick(Headgear.StrawHat, Headgear.Turban, Headgear.Headband),
                Garment = Garment.Tunic },
            Role.Strategist => look with
            {
                Garment = Garment.Robe, Weapon = dice.Pick(Weapon.Fan, Weapon.Fan, Weapon.Scroll, Weapon.Zither), Build = 0.94f,
                Mark = dice.Pick(FaceMark.None, FaceMark.Wrinkles, FaceMark.Mole),
                Headgear = dice.Pick(Headgear.ScholarCap, Headgear.ScholarCap, Headgear.Topknot, Headgear.PrinceCrown),
                Beard = dice.Pick(Beard.Long, Beard.Goatee, Beard.Moustache),
                Pattern = dice.Pick(CutPattern.Clouds, CutPattern.Waves, CutPattern.Coins),
            },
            Role.Lady => look with
            {
                Garment = Garment.Robe, Weapon = dice.Pick(Weapon.Flute, Weapon.Fan, Weapon.Zither, Weapon.Scroll),
                Headgear = dice.Pick(Headgear.LadyLoops, Headgear.LadyPhoenix, Headgear.Bun),
                Pattern = dice.Pick(CutPattern.Petals, CutPattern.Clouds), SecondPattern = CutPattern.Petals,
            },
            _ => AsSoldier(look, dice, Weapon.Standard),
        };
        if (isGeneral && role is not (Role.Leader or Role.Strategist or Role.Lady)) look = AsGeneral(look, dice);
        return look.IsWoman ? AsWoman(look, dice) : look;
    }

    static PuppetLook AsSoldier(PuppetLook look, Dice dice, Weapon weapon) => look with
    {
        Weapon = weapon,
        Garment = dice.Chance(0.5f) ? Garment.Armour : Garment.Tunic,
        Headgear = dice.Pick(Headgear.Soldier, Headgear.FurHat, Headgear.MailHood, Headgear.Turban, Headgear.Topknot, Headgear.StrawHat, Headgear.Headband),
        Beard = dice.Pick(Beard.None, Beard.Moustache, Beard.Goatee, Beard.Full),
    };

    static PuppetLook AsGeneral(PuppetLook look, Dice dice) => look with
    {
        Garment = Garment.Armour,
        HasCloak = dice.Chance(0.7f),
        HasShield = look.HasShield && dice.Chance(0.5f),
        Headgear = dice.Pick(Headgear.General, Headgear.Winged, Headgear.Horned, Headgear.Beast, Headgear.PrinceCrown, Headgear.Feathered),
        Weapon = look.Weapon is Weapon.Spear ? dice.Pick(Weapon.Spear, Weapon.SerpentSpear, Weapon.Halberd, Weapon.DaggerAxe) : look.Weapon,
    };

    static PuppetLook AsWoman(PuppetLook look, Dice dice) => look with
    {
        Build = 0.86f,
        Beard = Beard.None,
        Face = FacePaint.Plain,
        Shape = FaceShape.Gentle,
        FaceLength = dice.Between(0.94f, 1),
        Mark = dice.Pick(FaceMark.None, FaceMark.None, FaceMark.Mole),
        Headgear = look.Headgear is Headgear.FurHat or Headgear.StrawHat or Headgear.Topknot or Headgear.Crown or Headgear.Turban or Headgear.ScholarCap
            ? dice.Pick(Headgear.Bun, Headgear.Headband, Headgear.Winged)
            : look.Headgear,
    };
}
