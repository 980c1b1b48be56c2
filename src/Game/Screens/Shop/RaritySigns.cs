namespace Morvesk;

/// <summary>The icons and colours of rarities, from the bronze pearl to the red star.</summary>
static class RaritySigns
{
    public const int Common = 1, Uncommon = 2, Rare = 3, Epic = 4;

    static readonly string[] Icons = ["common", "uncommon", "rare", "epic"];

    /// <summary>The light around a card that is revealed.</summary>
    static readonly Color[] Lights = [Color.Hex(0xE6B070), Color.Hex(0x4FD0A8), Color.Hex(0x5C98FF), Color.Hex(0xFF4A2C)];

    public static string GetIconName(int rarity) => Icons[ToIndex(rarity)];

    public static Color GetColour(int rarity) => Lights[ToIndex(rarity)];

    static int ToIndex(int rarity) => Math.Clamp(rarity - 1, 0, Icons.Length - 1);
}
