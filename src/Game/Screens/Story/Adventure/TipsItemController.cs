using System.Numerics;

namespace Morvesk;

/// <summary>The underline of a word with an explanation. It also reacts to taps close by.</summary>
sealed class TipsItemController : Component
{
    const float Reach = 10, Thickness = 2.4f;

    static readonly Color Line = Color.Hex(0xFFEC82);

    /// <param name="place">The word's position in the text's own coordinates.</param>
    public TipsItemController(Node text, Rect place, Action explain) : base(new("Tip", text)
    {
        Position = place.Center - text.Rect.Center, Size = place.Size + new Vector2(2 * Reach, Reach),
    })
    {
        _ = new Zone(Node);
        new Button(Node).Clicked += explain;
        var line = Node.Place(place.Size.X, Thickness, "Line");
        line.Position = new(0, 4 - place.Size.Y / 2);
        _ = new Image(line) { Tint = Line, TakesInput = false };
    }
}
