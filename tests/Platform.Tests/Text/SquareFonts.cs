using System.Buffers.Binary;
using System.Text;
using SkiaSharp;

namespace Morvesk.Platform.Tests;

/// <summary>
/// The same letters on every machine, whatever fonts it has: each is a box, as wide as it is high in Japanese and half as wide in Latin.
/// </summary>
sealed class SquareFonts(bool hasJapanese = true) : SystemFonts
{
    const ushort Em = 1000;
    const int FirstJapanese = 0x2E80;

    readonly SKTypeface face = SKTypeface.FromData(SKData.CreateCopy(Build(hasJapanese)))
        ?? throw new InvalidOperationException("The system does not read the font.");

    public override SKTypeface? MatchFamily(string name, SKFontStyle style) => face;

    public override SKTypeface? MatchCharacter(int character, SKFontStyle style) => null;

    /// <summary>A TrueType font with three glyphs: none, Latin and Japanese. Windows reads no font that lacks a standard table.</summary>
    static byte[] Build(bool hasJapanese)
    {
        var (latin, japanese) = (Box(Em / 2), Box(Em));
        byte[] characters =
        [
            .. Shorts(0, 1, 3, 10), .. Ints(12), // One table, for all of Unicode, in which many characters share a glyph.
            .. Shorts(13, 0), .. Ints(16 + 12 * (hasJapanese ? 2 : 1), 0, hasJapanese ? 2 : 1),
            .. Ints(' ', FirstJapanese - 1, 1), .. hasJapanese ? Ints(FirstJapanese, 0x10FFFF, 2) : [],
        ];
        (string Name, byte[] Data)[] tables =
        [
            ("OS/2", [.. Shorts(0, Em, 400, 5), .. new byte[54], .. Shorts(64, ' ', ushort.MaxValue, Em, 0, 0, Em, 0)]),
            ("cmap", characters),
            ("glyf", [.. latin, .. japanese]),
            ("head", [.. Ints(0x10000, 0x10000, 0, 0x5F0F3CF5), .. Shorts(0, Em), .. Ints(0, 0, 0, 0), .. Shorts(0, 0, Em, Em, 0, 8, 2, 1, 0)]),
            ("hhea", [.. Ints(0x10000), .. Shorts(Em, 0, 0, Em, 0, 0, Em, 1, 0, 0, 0, 0, 0, 0, 0, 3)]),
            ("hmtx", Shorts(Em, 0, Em / 2, 0, Em, 0)),
            ("loca", Ints(0, 0, latin.Length, latin.Length + japanese.Length)),
            ("maxp", [.. Ints(0x10000), .. Shorts(3, 4, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0)]),
            ("name", Shorts(0, 2, 30, 3, 1, 0x409, 1, 2, 0, 3, 1, 0x409, 2, 2, 0, 'S')),
            ("post", Ints(0x30000, 0, 0, 0, 0, 0, 0, 0)),
        ];

        var (index, data) = (new List<byte>(), new List<byte>());
        foreach (var (name, table) in tables)
        {
            index.AddRange([.. Encoding.ASCII.GetBytes(name), .. Ints(0, 12 + 16 * tables.Length + data.Count, table.Length)]);
            data.AddRange([.. table, .. new byte[-table.Length & 3]]);
        }
        return [.. Ints(0x10000), .. Shorts((ushort)tables.Length, 128, 3, 32), .. index, .. data];
    }

    /// <summary>An outline of four points, each given by its offset from the previous one.</summary>
    static byte[] Box(ushort width) =>
    [
        .. Shorts(1, 0, 0, width, Em, 3, 0), 1, 1, 1, 1,
        .. Shorts(0, 0, width, 0), .. Shorts(0, Em, 0, unchecked((ushort)-Em)), 0, 0,
    ];

    static byte[] Shorts(params ushort[] values) => Write(values, 2, BinaryPrimitives.WriteUInt16BigEndian);

    static byte[] Ints(params int[] values) => Write(values, 4, BinaryPrimitives.WriteInt32BigEndian);

    static byte[] Write<T>(T[] values, int size, Action<Span<byte>, T> write)
    {
        var bytes = new byte[values.Length * size];
        for (var i = 0; i < values.Length; i++)
            write(bytes.AsSpan(i * size), values[i]);
        return bytes;
    }
}
