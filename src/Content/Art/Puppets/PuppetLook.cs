using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

public enum Role { Leader, Spearman, Swordsman, Cavalry, HorseArcher, Archer, Crossbowman, Engineer, Strategist, Lady, StandardBearer }

/// <summary>The first row holds helmets that cover the hair; the mail hood must stay the last of them.</summary>
public enum Headgear
{
    General, Feathered, Winged, Horned, Beast, Soldier, FurHat, MailHood,
    Turban, ScholarCap, Crown, PrinceCrown, Topknot, Headband, StrawHat, Bun, LadyLoops, LadyPhoenix,
}

public enum Beard { None, Moustache, Goatee, Long, Full }

public enum FacePaint { Plain, Red, Black, White, Jade }

/// <summary>Brow, nose, jaw and eye in profile.</summary>
public enum FaceShape { Noble, Fierce, Gentle }

/// <summary>A small detail that makes a plain face distinctive.</summary>
public enum FaceMark { None, Scar, EyePatch, Wrinkles, Mole, Tattoo }

public enum Garment { Armour, Tunic, Robe }

/// <summary>What a puppet holds. A standard is a banner on a pole.</summary>
public enum Weapon
{
    Spear, Halberd, Glaive, SerpentSpear, DaggerAxe, Axe, Standard,
    Sword, Mace, Hammer, Bow, Crossbow, Fan, Scroll, Flute, Zither, None,
}

/// <summary>Main is the cloth, Second the armour and lining, Trim the metal and the embroidery.</summary>
public sealed record ClanColours(SKColor Main, SKColor Second, SKColor Trim);

/// <summary>Everything that makes one puppet different from the next.</summary>
public sealed record PuppetLook
{
    /// <summary>Gives an engineer a siege engine. All else that belongs to a role, such as a rider's horse, must be set separately.</summary>
    public required Role Role { get; init; }

    public required ClanColours Colours { get; init; }
    public bool IsWoman { get; init; }
    public Headgear Headgear { get; init; } = Headgear.Soldier;
    public Beard Beard { get; init; }
    public FacePaint Face { get; init; }
    public FaceMark Mark { get; init; }
    public FaceShape Shape { get; init; }
    public Garment Garment { get; init; } = Garment.Tunic;
    public CutPattern Pattern { get; init; } = CutPattern.Scales;
    public CutPattern SecondPattern { get; init; } = CutPattern.Meander;
    public Weapon Weapon { get; init; } = Weapon.Spear;
    public bool HasShield { get; init; }
    public bool HasCloak { get; init; }
    public bool HasBackFlags { get; init; }

    /// <summary>The colour of its horse; null for a figure on foot.</summary>
    public SKColor? Horse { get; init; }

    /// <summary>The thin canes of the puppeteer, shown only in close-ups.</summary>
    public bool HasRods { get; init; }

    /// <summary>Width of body and limbs: 0.88 is slight, 1.18 is a giant.</summary>
    public float Build { get; init; } = 1;

    /// <summary>Length of the legs: a child's are shorter.</summary>
    public float LegLength { get; init; } = 1;

    /// <summary>Length of the face: 0.92 is round, 1.08 is gaunt.</summary>
    public float FaceLength { get; init; } = 1;

    /// <summary>The character on banner, flags and shield.</summary>
    public string Emblem { get; init; } = "漢";
}
