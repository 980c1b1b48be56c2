namespace Morvesk;

partial class PartsBattery
{
    readonly Node indicator;
    readonly Text gaugeText;
    readonly Image frameImage;
    readonly Image gaugeImage;
    readonly Image chargeImage;

    public PartsBattery(Node node) : base(node, Anchor.StretchTop, height: 100, hiddenY: 100, time: 0.25f, hidesWhenOut: true)
    {
        indicator = rtpanel.Row(gap: 6);
        chargeImage = indicator.Icon("swift", 24);
        gaugeText = indicator.Label("", 20);
        frameImage = indicator.Picture("gauge", 52, 20);
        gaugeImage = frameImage.Node.Picture("gauge-jade", 52, 20);
    }

    /// <summary>Places the indicator below the profile bar.</summary>
    public void SetPositionHome() => indicator.At(Anchor.TopRight, -16, -96);

    /// <summary>Places the indicator beside the menu of the battle.</summary>
    public void SetPositionBattle() => indicator.At(Anchor.TopRight, -94, -20);
}
