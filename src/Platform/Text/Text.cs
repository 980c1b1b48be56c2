using System.Numerics;
using System.Text;

namespace Morvesk.Platform;

/// <summary>Text in the rectangle of its node. <see cref="Visual.Tint"/> is its colour.</summary>
public sealed partial class Text(Node node) : Visual(node), IMeasured
{
    TextLayout layout = new();
    bool isLaidOut;
    float layoutWidth;

    /// <summary>The text to show. It may contain the tags of <see cref="Markup"/>.</summary>
    public string Value { get; set => Set(ref field, value); } = "";

    public FontFace Face { get; set => Set(ref field, value); }

    /// <summary>Height of a Chinese character in units.</summary>
    public float Size { get; set => Set(ref field, value); } = 24;

    /// <summary>Distance from line to line, as a multiple of the font size.</summary>
    public float LineHeight { get; set => Set(ref field, value); } = 1.25f;

    /// <summary>Whether it breaks lines at the width of its node. If not, it runs on past the edge.</summary>
    public bool Wraps { get; set => Set(ref field, value); }

    /// <summary>Whether a word that is too long for a line, such as an address, continues on the next one.</summary>
    public bool BreaksLongWords { get; set => Set(ref field, value); }

    /// <summary>Shows tags as they were typed, for names and messages written by other people.</summary>
    public bool IsPlain { get; set => Set(ref field, value); }

    public TextAlign Align { get; set; } = TextAlign.Center;

    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    public Outline? Outline { get; set; }

    public Shadow? Shadow { get; set; }

    public bool IsUnderlined { get; set; }

    /// <summary>Shows only this many characters from the start; tags don't count. The others keep their place.</summary>
    public int MaxVisibleLength { get; set; } = int.MaxValue;

    /// <summary>Number of characters that <see cref="MaxVisibleLength"/> counts.</summary>
    public int Length => EnsureLayout().Letters.Length;

    public float PreferredWidth => Measure(Value).X;

    public float GetPreferredHeight(float width) => Measure(Value, width).Y;

    /// <summary>The size that any string would have with this text's face, size and spacing.</summary>
    /// <param name="width">Where its lines break, if this text wraps.</param>
    public Vector2 Measure(string value, float width = float.PositiveInfinity)
    {
        var scratch = MeasureLayout(value, width);
        return new(scratch.Width, scratch.Height);
    }

    /// <summary>The same string with a line break wherever this text would wrap it at this width.</summary>
    public string Wrap(string value, float width)
    {
        var scratch = MeasureLayout(value, width);
        var result = new StringBuilder(value);
        for (var i = scratch.Lines.Length - 1; i > 0; i--)
        {
            var first = scratch.Lines[i].First;
            if (!scratch.Letters[first - 1].IsBreak)
                result.Insert(scratch.Letters[first].Index, '\n');
        }
        return result.ToString();
    }

    /// <summary>
    /// The rectangle of a character in the node's own coordinates, as tall as its line. The index counts in <see cref="Value"/>; past
    /// the last character, it gives the place of a caret.
    /// </summary>
    public Rect GetCharacterRect(int index)
    {
        var text = EnsureLayout();
        foreach (ref readonly var line in text.Lines)
        {
            var corner = GetBottomLeft(line);
            for (var i = line.First; i < line.End; i++)
            {
                var letter = text.Letters[i];
                if (letter.Index >= index)
                    return new(corner.X + letter.X, corner.Y, letter.Width, line.Height);
            }
            var isLast = line.End == text.Letters.Length;
            if (isLast || text.Letters[line.End].IsBreak && text.Letters[line.End].Index >= index)
                return new(corner.X + GetEnd(line), corner.Y, 0, line.Height);
        }
        return default;
    }

    protected override void OnCopied()
    {
        layout = new();
        isLaidOut = false;
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isLaidOut = false;
    }

    TextStyle Style => new(Face, Size, LineHeight, IsPlain, BreaksLongWords);

    TextLayout EnsureLayout()
    {
        var width = Wraps ? Node.Size.X : float.PositiveInfinity;
        if (!isLaidOut || layoutWidth != width)
        {
            layout.Set(Value, Style, Stage.Fonts, width);
            (isLaidOut, layoutWidth) = (true, width);
        }
        return layout;
    }

    TextLayout MeasureLayout(string value, float width)
    {
        var scratch = Stage.Fonts.Scratch;
        scratch.Set(value, Style, Stage.Fonts, Wraps ? width : float.PositiveInfinity);
        return scratch;
    }

    float GetEnd(in Line line) =>
        line.End > line.First && layout.Letters[line.End - 1] is var last ? last.X + last.Width : 0;

    /// <summary>The corner of the line's box, in the node's own coordinates. The baseline is higher.</summary>
    Vector2 GetBottomLeft(in Line line)
    {
        var rect = Node.Rect;
        var x = Align switch
        {
            TextAlign.Left => rect.Left,
            TextAlign.Right => rect.Right - line.Width,
            _ => rect.Center.X - line.Width / 2,
        };
        var top = VerticalAlign switch
        {
            VerticalAlign.Top => rect.Top,
            VerticalAlign.Bottom => rect.Bottom + layout.Height,
            _ => rect.Center.Y + layout.Height / 2,
        };
        return new(x, top - line.Middle - line.Height / 2);
    }
}
