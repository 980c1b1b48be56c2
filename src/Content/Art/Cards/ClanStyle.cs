using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>The common look of a clan's figures: cloth, the sign on their flags, the lands they come from.</summary>
public sealed record ClanStyle(string Emblem, ClanColours Colours, BackdropKind[] Lands)
{
    static readonly ClanStyle Wanderers = new("勇", new(new(0x8A, 0x5A, 0x34), new(0x4A, 0x44, 0x46), Palette.GoldLight),
        [BackdropKind.Mountains, BackdropKind.SnowPass, BackdropKind.River]);

    static readonly ClanStyle[] Clans =
    [
        new("楚", new(Palette.Vermilion, new(0x4C, 0x2A, 0x2C), Palette.Gold), [BackdropKind.Camp, BackdropKind.BurningFleet, BackdropKind.Palace, BackdropKind.River]),
        new("漢", new(Palette.Indigo, new(0x4E, 0x6C, 0x90), Palette.Silver), [BackdropKind.Palace, BackdropKind.Mountains, BackdropKind.PlumBlossom, BackdropKind.SnowPass]),
        new("秦", new(new(0x3E, 0x3A, 0x44), new(0x84, 0x2E, 0x24), Palette.Silver), [BackdropKind.SnowPass, BackdropKind.Camp, BackdropKind.Palace]),
        new("齊", new(Palette.Jade, new(0x24, 0x50, 0x4C), Palette.Gold), [BackdropKind.Mountains, BackdropKind.River, BackdropKind.PlumBlossom]),
        new("趙", new(Palette.Plum, new(0x48, 0x36, 0x66), Palette.GoldLight), [BackdropKind.PlumBlossom, BackdropKind.SnowPass, BackdropKind.Palace]),
        new("吳", new(new(0x2F, 0x76, 0x92), new(0x24, 0x3C, 0x5A), Palette.GoldLight), [BackdropKind.River, BackdropKind.BurningFleet, BackdropKind.PlumBlossom]),
        new("燕", new(new(0xC9, 0x7A, 0x1E), new(0x5E, 0x36, 0x1E), Palette.GoldLight), [BackdropKind.Camp, BackdropKind.SnowPass, BackdropKind.Mountains]),
        new("魏", new(new(0x4E, 0x7E, 0x36), new(0x74, 0x50, 0x26), Palette.Gold), [BackdropKind.Mountains, BackdropKind.Palace, BackdropKind.River]),
    ];

    /// <param name="clan">Clan id of a card, 0 for none.</param>
    public static ClanStyle ForClan(int clan) => clan > 0 ? Clans[(clan - 1) % Clans.Length] : Wanderers;

    /// <summary>Varies the clan's colours a little for each card, like dye lots.</summary>
    public ClanColours CreateVariation(Dice dice) => new(
        Colours.Main.Mix(dice.Pick(Palette.Umber, Palette.Gold, Palette.Lacquer, Palette.Bone), dice.Between(0, 0.22f)),
        dice.Chance(0.65f) ? Colours.Second : Colours.Second.Mix(dice.Pick<SKColor>(new(0x5E, 0x74, 0x86), new(0x8A, 0x6A, 0x3E), new(0x6A, 0x36, 0x44)), 0.6f),
        dice.Pick(Colours.Trim, Palette.Gold, Palette.GoldLight));
}
