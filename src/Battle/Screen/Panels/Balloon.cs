using System.Numerics;

namespace Morvesk;

/// <summary>A speech balloon for a leader, which grows with its text. Its tip is at the given place.</summary>
sealed class Balloon : GameComponent
{
    const float MaxLineWidth = 420, Padding = 30, TipHeight = 21;

    readonly Text label;

    /// <param name="isAbove">Whether the balloon is above its speaker.</param>
    public Balloon(Node parent, Vector2 tip, bool isAbove) : base(new("Balloon", parent) { Pivot = new(0, isAbove ? 0 : 1), Position = tip, Active = false })
    {
        var page = Node.Panel("balloon", Ground.Kind.Parchment);
        page.Get<Image>()!.TakesInput = false;
        page.Scale = new(1, isAbove ? 1 : -1, 1);
        label = page.Paragraph("", MaxLineWidth, 24);
        (label.IsPlain, label.Node.Scale) = (true, page.Scale);
        label.Node.Position = new(0, TipHeight / 2);
    }

    public void Say(string text)
    {
        label.Value = text;
        var width = GetBalancedWidth();
        label.Node.Size = new(width, label.GetPreferredHeight(width));
        Node.Size = label.Node.Size + new Vector2(2 * Padding, Padding + TipHeight);
        Node.Active = true;
        Node.Scale = new(0);
        _ = Node.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    public void Hide() => Node.Active = false;

    /// <summary>Leaves no word alone in the last line.</summary>
    float GetBalancedWidth()
    {
        const float step = 10;
        var minWidth = Math.Min(MaxLineWidth, label.Value.Split(' ').Max(word => label.Measure(word).X));
        var width = Math.Min(label.PreferredWidth, MaxLineWidth);
        var height = label.GetPreferredHeight(width);
        while (width - step > minWidth && label.GetPreferredHeight(width - step) == height)
            width -= step;
        return width;
    }
}
