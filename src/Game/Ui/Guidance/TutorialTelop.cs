namespace Morvesk;

/// <summary>What the player is told to do, on a sheet that hangs from above.</summary>
public sealed class TutorialTelop : Component
{
    const float Width = 580, Height = 136, Cord = 700;

    readonly Text texttelop;

    public TutorialTelop(Node node) : base(node)
    {
        node.Size = new(Width, Height);
        foreach (var side in (int[])[-1, 1])
        {
            var cord = node.Picture("guide-cord", 24, Cord).Node;
            cord.Pivot = new(0.5f, 0);
            cord.Position = new(side * 200, Height / 2 - 16);
        }
        texttelop = node.Parchment().Sentence("", 500, 26);
    }

    /// <summary>Above all windows.</summary>
    public void SetTopPosition() => Node.Position = new(0, 430);

    public void SetText(string text) => texttelop.Value = text;
}
