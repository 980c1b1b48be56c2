namespace Morvesk;

/// <summary>A short text, such as "+20", that rises and fades.</summary>
public sealed class PopUpText : GameComponent
{
    const float Height = 40, Time = 0.5f;

    static readonly Color Orange = Color.Hex(0xFFA200);

    readonly Text text;
    readonly Group canvasGroup;
    Sequence? flight;

    public PopUpText(Node parent) : base(parent.Box(120, 40, "PopUp"))
    {
        canvasGroup = new(Node) { CatchesPointer = false, Opacity = 0 };
        text = Node.Label("", 26);
        (text.Tint, text.Outline) = (Orange, new(Colours.Lacquer, 3));
    }

    public void SetPopUp(string viewtext)
    {
        flight?.Kill();
        text.Value = viewtext;
        (text.Node.Position, canvasGroup.Opacity) = (default, 1);
        flight = this.Sequence().With(text.Node.MoveY(Height, Time)).With(canvasGroup.Fade(0, Time, Ease.InCirc));
    }
}
