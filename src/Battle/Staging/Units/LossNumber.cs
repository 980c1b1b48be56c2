namespace Morvesk;

/// <summary>A number for lost health on a burst, or for a forecast loss.</summary>
sealed class LossNumber : GameComponent
{
    const float DropHeight = 50, DropSeconds = 0.68f, RestSeconds = 0.51f, FadeSeconds = 0.204f;

    const float Size = 76;

    readonly Node burst;
    readonly Text number;
    readonly Group group;
    readonly bool isForecast;

    public LossNumber(Node layer, bool isForecast = false) : base(new Node("Loss", layer) { Active = false })
    {
        this.isForecast = isForecast;
        group = new(Node);
        burst = Node.Picture(isForecast ? "mark-thought" : "mark-loss", Size, Size).Node;
        number = new Text(new Node("Number", burst).Fill())
            { Face = FontFace.Serif, Size = 0.39f * Size, Outline = new(Colours.Ink, 3.4f), TakesInput = false };
    }

    public void Show(int damage)
    {
        number.Value = (damage > 0 ? $"-{damage}" : "0") + (isForecast ? "?" : "");
        group.Opacity = 1;
        Node.Active = true;
    }

    /// <summary>Drops the number into place, waits, and fades it.</summary>
    public async Task DropAndFade(int damage)
    {
        Show(damage);
        (burst.Position, burst.Scale) = (new(0, DropHeight), new(1.3f));
        _ = burst.ScaleTo(1, 0.2f);
        await burst.MoveY(0, DropSeconds, Ease.OutBounce);
        await Seconds(RestSeconds);
        await group.Fade(0, FadeSeconds);
        Node.Active = false;
    }
}
