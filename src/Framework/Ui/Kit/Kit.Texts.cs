namespace Morvesk;

// Texts. Their colour suits the background, and on pictures they have an outline.
public static partial class Kit
{
    /// <summary>The name of a whole screen.</summary>
    public static Text Title(this Node parent, string text = "") => parent.Line(text, 34, FontFace.Serif, isHeading: true);

    public static Text Heading(this Node parent, string text = "") => parent.Line(text, 29, FontFace.Serif, isHeading: true);

    /// <summary>A name or a number.</summary>
    public static Text Label(this Node parent, string text = "", float size = 25) => parent.Line(text, size, FontFace.Serif);

    /// <summary>Whole sentences, in as many lines as they need.</summary>
    public static Text Paragraph(this Node parent, string text = "", float width = 500, float size = 24) => parent.WrappedText(text, width, size);

    /// <summary>Small print.</summary>
    public static Text Note(this Node parent, string text = "", float width = 500) => parent.WrappedText(text, width, 19, isNote: true);

    /// <summary>Aligns a text to the left, to the right or in the middle.</summary>
    public static Text Aligned(this Text text, TextAlign align)
    {
        text.Align = align;
        return text;
    }

    /// <summary>Gives a line smaller letters when it would be wider than this.</summary>
    public static Text FitWidth(this Text line, float width)
    {
        _ = new FitText(line, width);
        return line;
    }

    /// <summary>For a name that a player has typed: tags are shown as text and have no effect.</summary>
    public static Text AsPlainText(this Text text)
    {
        text.IsPlain = true;
        return text;
    }

    static Text WrappedText(this Node parent, string text, float width, float size, bool isNote = false)
    {
        var lines = parent.CreateText(text, size, FontFace.Plain, isHeading: false, isNote);
        (lines.Wraps, lines.LineHeight, lines.Node.Size) = (true, 1.42f, new(width, size));
        _ = new FitContent(lines.Node) { Width = false };
        return lines;
    }

    static Text Line(this Node parent, string text, float size, FontFace face, bool isHeading = false)
    {
        var line = parent.CreateText(text, size, face, isHeading);
        _ = new FitContent(line.Node);
        return line;
    }

    static Text CreateText(this Node parent, string text, float size, FontFace face, bool isHeading = false, bool isNote = false)
    {
        var ground = Ground.GetKind(parent);
        return new(new("Text", parent))
        {
            Value = text,
            Size = size,
            Face = face,
            TakesInput = false,
            Outline = ground == Ground.Kind.Picture ? new(Colours.Lacquer, 3) : null,
            Tint = (ground, isHeading, isNote) switch
            {
                (Ground.Kind.Parchment, _, true) => Colours.Umber,
                (Ground.Kind.Parchment, _, _) => Colours.Ink,
                (_, true, _) => Colours.Heading,
                _ => Colours.Bone,
            },
        };
    }
}
