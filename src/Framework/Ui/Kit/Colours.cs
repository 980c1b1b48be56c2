namespace Morvesk;

/// <summary>The colours of the stage and what each is for. Light is warm and shadows are red-brown; nothing is grey.</summary>
public static class Colours
{
    /// <summary>Writing on parchment.</summary>
    public static readonly Color Ink = Color.Hex(0x1F120E);
    public static readonly Color Lacquer = Color.Hex(0x1A1210);
    public static readonly Color LacquerRed = Color.Hex(0x4A1712);

    /// <summary>Writing on lacquer.</summary>
    public static readonly Color Bone = Color.Hex(0xF7EBD3);
    public static readonly Color Heading = Color.Hex(0xF6D98A);
    public static readonly Color Gold = Color.Hex(0xD9A441);

    /// <summary>Small print on parchment.</summary>
    public static readonly Color Umber = Color.Hex(0x5E3820);

    /// <summary>Danger, loss and what is new; also the player's own side.</summary>
    public static readonly Color Vermilion = Color.Hex(0xC8321F);

    /// <summary>Gains and healing.</summary>
    public static readonly Color Jade = Color.Hex(0x2F7F6B);

    /// <summary>The other side.</summary>
    public static readonly Color Indigo = Color.Hex(0x27406F);

    /// <summary>Words on a disabled button.</summary>
    public static readonly Color Disabled = Color.Hex(0xB8ACA0);
}
