using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>The design of a player's card backs.</summary>
/// <param name="Sign">The character in the middle.</param>
public sealed record Sleeve(int Id, string Name, SKColor Ground, SKColor Metal, CutPattern Pattern, string Sign)
{
    /// <summary>Never change a sleeve's number: player accounts refer to it. A new one takes the next free number, wherever you add it.</summary>
    public static readonly Sleeve[] All =
    [
        new(1, "Lacquer", Palette.LacquerRed.Mix(Palette.Vermilion, 0.35f), Palette.Gold, CutPattern.Meander, "漆"),
        new(2, "Clouds", Palette.Indigo, Palette.Silver, CutPattern.Clouds, "雲"),
        new(3, "Waves", new(0x1E, 0x4A, 0x5E), Palette.Parchment, CutPattern.Waves, "江"),
        new(4, "Plum Blossom", Palette.Plum, new(0xF2, 0xB8, 0xB4), CutPattern.Petals, "梅"),
        new(5, "Bronze", Palette.Jade.Darker(0.25f), Palette.GoldLight, CutPattern.Coins, "銅"),
        new(6, "Crane", new(0x8E, 0xA6, 0xB0), Palette.Vermilion, CutPattern.Clouds, "鶴"),
        new(7, "Tiger", new(0xB4, 0x6A, 0x1C), new(0x2A, 0x18, 0x10), CutPattern.Waves, "虎"),
        new(8, "Dragon", new(0x1C, 0x5A, 0x4A), Palette.Gold, CutPattern.Scales, "龍"),
        new(9, "Phoenix", new(0xB8, 0x4A, 0x1E), Palette.GoldLight, CutPattern.Petals, "鳳"),
        new(10, "Bamboo", new(0x4E, 0x6E, 0x2E), Palette.Parchment, CutPattern.Lattice, "竹"),
        new(11, "Night Market", new(0x26, 0x20, 0x36), Palette.Silver, CutPattern.Coins, "夜"),
        new(12, "Lantern", new(0x7E, 0x16, 0x16), new(0xF2, 0x9A, 0x3E), CutPattern.Studs, "燈"),
    ];

    public static Sleeve Named(string name) => All.First(sleeve => sleeve.Name == name);
}
