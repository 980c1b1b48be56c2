namespace Morvesk;

/// <summary>How many cards of a deck share a cost or a type, as a bar.</summary>
public sealed class DeckGraph : GameComponent
{
    /// <summary>Cards for a full bar.</summary>
    const float Full = 12;

    const float RunTime = 0.2f;

    readonly Text graphNumber;
    readonly Image image;
    readonly float highest;
    int lastNumber = -1;

    public DeckGraph(Node parent, float width, float height, string icon, string label) : base(parent.Place(width, height, "Bar"))
    {
        var foot = Math.Min(width, 26);
        var bed = Node.Place(width * 0.62f, height - foot - 2, "Bed").At(Anchor.Top);
        bed.Picture("mask-black", bed.Size.X, bed.Size.Y).SetAlpha(0.45f);
        image = bed.Picture("gauge-rising", bed.Size.X, bed.Size.Y);
        image.Fill = Fill.FromBottom;
        graphNumber = bed.Label("", Math.Min(20, width * 0.6f)).At(Anchor.Bottom);
        highest = bed.Size.Y - graphNumber.Size * 1.3f;
        (graphNumber.Tint, graphNumber.Outline) = (Colours.Bone, new(Colours.Lacquer, 3));
        if (icon.Length > 0)
            Node.Icon(icon, foot).At(Anchor.Bottom);
        else
            Node.Label(label, Math.Min(18, width * 0.6f)).At(Anchor.Bottom, 0, 2);
    }

    public void SetNum(int num)
    {
        image.Amount = num / Full;
        graphNumber.Node.Position = new(0, Above(num));
        Write(num);
    }

    /// <summary>Animates the bar to its new height.</summary>
    public void UpdateNum(int num)
    {
        if (num == lastNumber)
            return;
        _ = image.FillTo(Math.Min(1, num / Full), RunTime);
        _ = graphNumber.Node.MoveY(Above(num), RunTime);
        Write(num);
    }

    /// <summary>The height of the number: on top of its bar, but always visible.</summary>
    float Above(int num) => Math.Min(highest, image.Node.Size.Y * num / Full);

    void Write(int num)
    {
        (lastNumber, graphNumber.Value) = (num, $"{num}");
        graphNumber.Node.Scale = new(num > 9 ? 0.8f : 1, 1, 1);
    }
}
