namespace Morvesk;

/// <summary>A balloon over the speaker's head, hidden if there is nothing to say.</summary>
sealed class SpeechBalloon : Component
{
    const float Width = 450, Height = 150;

    readonly Text line;

    /// <param name="isOwn">Whether the speaker stands on the left.</param>
    public SpeechBalloon(Node parent, bool isOwn) : base(new(isOwn ? "PlayerSpeech" : "EnemySpeech", parent) { Size = new(Width, Height) })
    {
        var side = isOwn ? -1 : 1;
        _ = new Group(Node) { Opacity = 0 };
        Node.Position = new(side * 76, 166);
        // The picture's tip is on the left, towards the speaker's head.
        var paper = Node.Panel("balloon", Ground.Kind.Parchment);
        paper.Scale = new(-side, 1, 1);
        _ = new Ground(Node, Ground.Kind.Parchment);
        line = Node.Paragraph("", Width - 70, 26);
        line.Node.Position = new(0, 12);
    }

    public string Line
    {
        get => line.Value;
        set
        {
            line.Value = value;
            Node.Active = value.Length > 0;
        }
    }
}
