using System.Numerics;

namespace Morvesk;

/// <summary>A speech balloon for a leader, which grows with its text. Its tip is at the given place.</summary>
sealed class Balloon : GameComponent
{
    const float Lines = 420, Edge = 30, Tip = 21;

    readonly Text words;

    /// <param name="isAbove">Whether the balloon is above its speaker.</param>
    public Balloon(Node parent, Vector2 tip, bool isAbove) : base(new("Balloon", parent) { Pivot = new(0, isAbove ? 0 : 1), Position = tip, Active = false })
    {
        var page = Node.Covered("balloon", Ground.Kind.Parchment);
        page.Get<Image>()!.TakesInput = false;
        page.Scale = new(1, isAbove ? 1 : -1, 1);
        words = page.Sentence("", Lines, 24);
        (words.IsPlain, words.Node.Scale) = (true, page.Scale);
        words.Node.Position = new(0, Tip / 2);
    }

    public void Say(string text)
    {
        words.Value = text;
        var width = WidthOfEvenLines();
        words.Node.Size = new(width, words.WantedHeight(width));
        Node.Size = words.Node.Size + new Vector2(2 * Edge, Edge + Tip);
        Node.Active = true;
        Node.Scale = new(0);
        _ = Node.Grow(1, 0.2f, Ease.OutBack);
    }

    public void Hide() => Node.Active = false;

    /// <summary>Leaves no word alone in the last line.</summary>
    float WidthOfEvenLines()
    {
        const float step = 10;
        var narrowest = Math.Min(Lines, words.Value.Split(' ').Max(word => words.Measure(word).X));
        var width = Math.Min(words.WantedWidth, Lines);
        var height = words.WantedHeight(width);
        while (width - step > narrowest && words.WantedHeight(width - step) == height)
            width -= step;
        return width;
    }
}
