using System.Numerics;

namespace Morvesk;

/// <summary>The underline of a word with an explanation. It also reacts to taps close by.</summary>
sealed class TipsItemController : Component
{
    const float TouchMargin = 10, Thickness = 2.4f;

    static readonly Color LineColour = Color.Hex(0xFFEC82);

    /// <param name="area">The word's position in the text's own coordinates.</param>
    public TipsItemController(Node text, Rect area, Action explain) : base(new("Tip", text)
    {
        Position = area.Center - text.Rect.Center, Size = area.Size + new Vector2(2 * TouchMargin, TouchMargin),
    })
    {
        _ = new HitArea(Node);
        new Button(Node).Clicked += explain;
        var line = Node.Box(area.Size.X, Thickness, "Line");
        line.Position = new(0, 4 - area.Size.Y / 2);
        _ = new Image(line) { Tint = LineColour, TakesInput = false };
    }
}
