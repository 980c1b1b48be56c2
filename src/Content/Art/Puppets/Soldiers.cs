using Morvesk.Content.Art.Basics;

namespace Morvesk.Content.Art.Puppets;

/// <summary>
/// The common soldiers behind a general: one for each soldier type and side. Both sides are dressed alike but for the colours, and each type is
/// recognised by its hat and weapon. "soldier-301" is the player's rider, "soldier-301-other" the opponent's.
/// </summary>
public static class Soldiers
{
    static readonly ClanColours Own = new(Palette.Vermilion, new(0x7A, 0x2C, 0x26), Palette.Gold), Enemy = new(Palette.Indigo, new(0x4E, 0x6C, 0x90), Palette.Silver);

    public static IEnumerable<string> Names => new[] { 1, 101, 201, 301, 401, 501, 601 }.SelectMany(type => new[] { $"soldier-{type}", $"soldier-{type}-other" });

    public static PuppetLook? Find(string name)
    {
        var isOwn = !name.EndsWith("-other");
        var look = new PuppetLook
        {
            Role = Role.Swordsman, Colours = isOwn ? Own : Enemy, Emblem = isOwn ? "赤" : "玄", Garment = Garment.Armour,
            Shape = isOwn ? FaceShape.Fierce : FaceShape.Noble, Beard = isOwn ? Beard.Goatee : Beard.Moustache,
        };
        return (isOwn ? name : name[..^"-other".Length]) switch
        {
            "soldier-1" => look with { Role = Role.Leader, Headgear = Headgear.Winged, Weapon = Weapon.Halberd, HasCloak = true, Build = 1.08f },
            "soldier-101" => look with { Role = Role.Spearman, Weapon = Weapon.Spear, Pattern = CutPattern.Scales },
            "soldier-201" => look with { Headgear = Headgear.Turban, Weapon = Weapon.Sword, HasShield = true, Pattern = CutPattern.Studs },
            "soldier-301" => look with { Role = Role.Cavalry, Headgear = Headgear.General, Horse = LookSelector.PickHorseColour(isOwn ? 3 : 5), Pattern = CutPattern.Lattice },
            "soldier-401" => look with
            {
                Role = Role.HorseArcher, Headgear = Headgear.FurHat, Weapon = Weapon.Bow, Garment = Garment.Tunic, Horse = LookSelector.PickHorseColour(isOwn ? 5 : 3), Beard = Beard.Full,
            },
            "soldier-501" => look with { Role = Role.Archer, Headgear = Headgear.StrawHat, Weapon = Weapon.Bow, Garment = Garment.Tunic, Beard = Beard.None },
            "soldier-601" => look with { Role = Role.Engineer, Headgear = Headgear.Headband, Weapon = Weapon.Hammer, Garment = Garment.Tunic, Beard = Beard.Full, Build = 1.1f },
            _ => null,
        };
    }
}
