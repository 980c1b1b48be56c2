namespace Morvesk;

partial class PartsBattery
{
    readonly Node sign;
    readonly Text textgauge;
    readonly Image imageframe;
    readonly Image imagegauge;
    readonly Image imagecharge;

    public PartsBattery(Node node) : base(node, Anchor.AcrossTop, height: 100, away: 100, time: 0.25f, hides: true)
    {
        sign = rtpanel.Row(gap: 6);
        imagecharge = sign.Icon("swift", 24);
        textgauge = sign.Label("", 20);
        imageframe = sign.Picture("gauge", 52, 20);
        imagegauge = imageframe.Node.Picture("gauge-jade", 52, 20);
    }

    /// <summary>Below the profile bar.</summary>
    public void SetPositionHome() => sign.At(Anchor.TopRight, -16, -96);

    /// <summary>Beside the menu of the battle.</summary>
    public void SetPositionBattle() => sign.At(Anchor.TopRight, -94, -20);
}
