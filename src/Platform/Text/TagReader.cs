using System.Globalization;

namespace Morvesk.Platform;

/// <summary>Keeps track of the size and colour that the tags read so far have set.</summary>
sealed class TagReader
{
    readonly Stack<float> sizes = [];
    readonly Stack<Color> colours = [];
    float baseSize;

    public float Size => sizes.TryPeek(out var size) ? size : baseSize;

    /// <summary>Null for the colour of the text.</summary>
    public Color? Colour => colours.TryPeek(out var colour) ? colour : null;

    public void Reset(float size)
    {
        baseSize = size;
        sizes.Clear();
        colours.Clear();
    }

    /// <returns>The length of the tag at the start of the text; 0 when there is none.</returns>
    public int Read(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        return end > 0 && text[0] == '<' && Apply(text[1..end]) ? end + 1 : 0;
    }

    bool Apply(ReadOnlySpan<char> tag)
    {
        switch (tag)
        {
            case "/size":
                return sizes.TryPop(out _);
            case "/color":
                return colours.TryPop(out _);
        }

        var equals = tag.IndexOf('=');
        if (equals < 0)
            return false;
        var value = tag[(equals + 1)..].Trim('"');
        switch (tag[..equals])
        {
            case "size" when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size is > 0 and < 10000:
                sizes.Push(size);
                return true;
            case "color" when ReadColour(value) is { } colour:
                colours.Push(colour);
                return true;
            default:
                return false;
        }
    }

    /// <summary>#rrggbb or #rrggbbaa.</summary>
    static Color? ReadColour(ReadOnlySpan<char> text)
    {
        if (text.Length is not (7 or 9) || text[0] != '#' || !uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var number))
            return null;
        return text.Length == 7
            ? Color.Hex((int)number)
            : Color.Hex((int)(number >> 8)) with { A = (number & 255) / 255f };
    }
}
