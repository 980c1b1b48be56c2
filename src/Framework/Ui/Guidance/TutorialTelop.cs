namespace Morvesk;

/// <summary>A sheet that hangs from above and tells the player what to do.</summary>
public sealed class TutorialTelop : Component
{
    const float Width = 580, TextWidth = 500, Height = 136, Padding = 66, CordLength = 700;

    readonly Text telopText;

    public TutorialTelop(Node node) : base(node)
    {
        node.Size = new(Width, Height);
        Cords = new Node("Cords", node).Fill();
        foreach (var side in (int[])[-1, 1])
        {
            var cord = Cords.Picture("guide-cord", 24, CordLength).Node;
            cord.Pivot = new(0.5f, 0);
            (cord.Anchor, cord.Position) = (Anchor.Top, new(side * 200, -16));
        }
        telopText = node.Parchment().Paragraph("", TextWidth, 26);
    }

    /// <summary>The cords on which the sheet hangs.</summary>
    public Node Cords { get; }

    /// <summary>Moves the sheet above all windows.</summary>
    public void SetTopPosition() => Node.Position = new(0, 430);

    public string Text => telopText.Value;

    /// <summary>Three lines need a taller sheet.</summary>
    public void SetText(string text)
    {
        telopText.Value = text;
        Node.Size = new(Width, MathF.Max(Height, telopText.GetPreferredHeight(TextWidth) + Padding));
    }
}
