namespace Morvesk;

/// <summary>A line over the head of whoever speaks. Without one there is no balloon.</summary>
sealed class SpeechBalloon : Component
{
    const float Width = 450, Height = 150;

    readonly Text line;

    /// <param name="isOwn">The speaker stands on the left.</param>
    public SpeechBalloon(Node parent, bool isOwn) : base(new(isOwn ? "PlayerSpeech" : "EnemySpeech", parent) { Size = new(Width, Height) })
    {
        var side = isOwn ? -1 : 1;
        _ = new Group(Node) { Opacity = 0 };
        Node.Position = new(side * 76, 166);
        // The picture's point is at the left, where the head is.
        var paper = Node.Covered("balloon", Ground.Kind.Parchment);
        paper.Scale = new(-side, 1, 1);
        _ = new Ground(Node, Ground.Kind.Parchment);
        line = Node.Sentence("", Width - 70, 26);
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
