using R3;

namespace Morvesk;

/// <summary>A toggle that looks like a button which stays lit. It flips before its action runs.</summary>
public sealed class ToggleText : GameComponent
{
    const float FontSize = 23, CornerWidth = 16;

    readonly Toggle toggle;
    readonly Text offText;
    readonly Text onText;
    Image? picture;

    public ToggleText(Node parent, string name, string text, Action onTap, float width = 180, float height = 64) : base(parent.Box(width, height, name))
    {
        new Image(Node).Show("", $"button-dark@{width:0}x{height:0}");
        var lit = Node.Picture($"button-gold@{width:0}x{height:0}", width, height).Node;
        var textWidth = Math.Min(width * 0.7f, width - 2 * CornerWidth);
        offText = Node.Label("", FontSize).FitWidth(textWidth).At(0, 3);
        onText = Node.Label("", FontSize).FitWidth(textWidth).At(0, 3);
        (offText.Tint, onText.Tint, offText.Outline, onText.Outline) = (Colours.Bone, Colours.Ink, null, null);
        SetText(text);
        toggle = new(Node) { Mark = lit, PressedLook = new() { Scale = 0.96f }, DisabledLook = new() { Tint = new(0.5f, 0.5f, 0.5f) } };
        Node.OnTap(onTap);
        toggle.IsOn.Subscribe(isOn => (onText.Node.Active, offText.Node.Active) = (isOn, !isOn)).DisposeWith(this);
    }

    public bool isOn { get => toggle.IsOn.Value; set => toggle.IsOn.Value = value; }

    public bool interactable
    {
        get => toggle.Interactable;
        set
        {
            toggle.Interactable = value;
            picture?.SetAlpha(value ? 1 : 0.3f);
        }
    }

    public void SetText(string text)
    {
        foreach (var label in (Text[])[offText, onText])
            label.Value = text;
    }

    /// <summary>Shows an icon instead of the words.</summary>
    public void SetPicture(string bundle, string name, float size)
    {
        SetText("");
        (picture ??= Node.Picture(size, size).At(0, 3)).Show(bundle, name);
    }

    public void SetButtonName(string name) => Node.Name = name;
}
