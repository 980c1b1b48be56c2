namespace Morvesk;

/// <summary>How many cards of a deck share a cost or a type, as a bar.</summary>
public sealed class DeckGraph : GameComponent
{
    /// <summary>Cards for a full bar.</summary>
    const float FullBarCount = 12;

    const float GrowTime = 0.2f;

    readonly Text graphNumber;
    readonly Image image;
    readonly float maxNumberY;
    int lastNumber = -1;

    public DeckGraph(Node parent, float width, float height, string icon, string label) : base(parent.Box(width, height, "Bar"))
    {
        var labelHeight = Math.Min(width, 26);
        var track = Node.Box(width * 0.62f, height - labelHeight - 2, "Bed").At(Anchor.Top);
        track.Picture("mask-black", track.Size.X, track.Size.Y).SetAlpha(0.45f);
        image = track.Picture("gauge-rising", track.Size.X, track.Size.Y);
        image.Fill = Fill.FromBottom;
        graphNumber = track.Label("", Math.Min(20, width * 0.6f)).At(Anchor.Bottom);
        maxNumberY = track.Size.Y - graphNumber.Size * 1.3f;
        (graphNumber.Tint, graphNumber.Outline) = (Colours.Bone, new(Colours.Lacquer, 3));
        if (icon.Length > 0)
            Node.Icon(icon, labelHeight).At(Anchor.Bottom);
        else
            Node.Label(label, Math.Min(18, width * 0.6f)).At(Anchor.Bottom, 0, 2);
    }

    public void SetNum(int num)
    {
        image.FillAmount = num / FullBarCount;
        graphNumber.Node.Position = new(0, GetNumberY(num));
        UpdateText(num);
    }

    /// <summary>Animates the bar to its new height.</summary>
    public void UpdateNum(int num)
    {
        if (num == lastNumber)
            return;
        _ = image.FillTo(Math.Min(1, num / FullBarCount), GrowTime);
        _ = graphNumber.Node.MoveY(GetNumberY(num), GrowTime);
        UpdateText(num);
    }

    /// <summary>The height of the number: on top of its bar, but always visible.</summary>
    float GetNumberY(int num) => Math.Min(maxNumberY, image.Node.Size.Y * num / FullBarCount);

    void UpdateText(int num)
    {
        (lastNumber, graphNumber.Value) = (num, $"{num}");
        graphNumber.Node.Scale = new(num > 9 ? 0.8f : 1, 1, 1);
    }
}
