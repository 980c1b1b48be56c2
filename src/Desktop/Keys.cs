using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Key codes of the window system: the character for letters, digits and controls, numbers from <see cref="Special"/> on for the rest.</summary>
static class Keys
{
    const int Special = 1 << 30;

    static readonly Dictionary<int, Key> Codes = new()
    {
        [27] = Key.Escape, [13] = Key.Enter, [9] = Key.Tab, [32] = Key.Space, [8] = Key.Backspace, [127] = Key.Delete,
        [Special + 73] = Key.Insert, [Special + 74] = Key.Home, [Special + 75] = Key.PageUp,
        [Special + 77] = Key.End, [Special + 78] = Key.PageDown,
        [Special + 79] = Key.Right, [Special + 80] = Key.Left, [Special + 81] = Key.Down, [Special + 82] = Key.Up,
        [Special + 88] = Key.Enter,
        [Special + 224] = Key.Control, [Special + 225] = Key.Shift, [Special + 226] = Key.Alt, [Special + 227] = Key.Command,
        [Special + 228] = Key.Control, [Special + 229] = Key.Shift, [Special + 230] = Key.Alt, [Special + 231] = Key.Command,
    };

    /// <param name="scancode">Where the key is: from 4 on, the places of A to Z on an English keyboard.</param>
    public static Key FromCode(int code, int scancode) => code switch
    {
        >= 'a' and <= 'z' => Key.A + (code - 'a'),
        >= '0' and <= '9' => Key.D0 + (code - '0'),
        // A player who writes Russian or Greek means the Latin letter that is also printed there, as in Ctrl+V.
        >= 128 and < Special when scancode is >= 4 and < 30 => Key.A + (scancode - 4),
        >= Special + 58 and <= Special + 69 => Key.F1 + (code - Special - 58),
        _ => Codes.GetValueOrDefault(code),
    };
}
