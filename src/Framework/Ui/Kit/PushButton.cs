namespace Morvesk;

/// <summary>A button of the kit, with text, an icon or both.</summary>
public sealed class PushButton : Component
{
    const float FontSize = 28, Padding = 24, Spacing = 10;

    /// <summary>How far the content is above the middle: the face lies above foot and shadow, and comes down when the button is pressed.</summary>
    const float RaisedOffset = 4, PressedOffset = -2;

    readonly string shape;
    readonly string iconName;
    readonly float iconSize;
    readonly Image face;

    /// <summary>Never visible: they only preload the pictures of the pressed and the disabled button, so that these appear without delay.</summary>
    readonly Image pressed, disabled;

    readonly Button button;
    readonly Node content;
    readonly Image? icon;
    readonly Text? text;
    readonly FitText? fit;
    (ButtonStyle Style, bool IsEnabled, bool IsPressed, float Width)? shown;

    /// <param name="shape">"button" or "round".</param>
    /// <param name="iconName">Name of an icon, or empty.</param>
    /// <param name="onTap">The action of a tap.</param>
    internal PushButton(Node node, string shape, ButtonStyle style, string label, string iconName, float iconSize, Func<Task> onTap) : base(node)
    {
        (this.shape, this.iconName, this.iconSize) = (shape, iconName, iconSize);
        face = new(node);
        pressed = new(node) { Enabled = false };
        disabled = new(node) { Enabled = false };
        button = new(node) { PressedLook = new() { Scale = 0.97f } };
        Events = new(node) { OnTap = onTap };
        _ = new Ground(node, Ground.Kind.Lacquer);
        content = node.Row(Spacing);
        if (iconName.Length > 0)
        {
            icon = content.Picture(iconSize, iconSize);
            // Preloaded like the faces.
            new Image(icon.Node) { Enabled = false }.Load("", GetIconName("-off"));
        }
        if (label.Length > 0 || iconName.Length == 0)
            fit = new(text = content.Label(label, FontSize), MaxTextWidth);
        Style = style;
        Refresh();
    }

    /// <summary>Turns taps into the action.</summary>
    public CustomButtonClickEvent Events { get; }

    public ButtonStyle Style { get; set; }

    /// <summary>Long text gets a smaller font.</summary>
    public string Label
    {
        get => text?.Value ?? "";
        set
        {
            if (text is null)
                return;
            text.Value = value;
            fit!.Fit();
        }
    }

    public float Width
    {
        get => Node.Size.X;
        set
        {
            Node.Size = Node.Size with { X = value };
            if (fit is not null)
                fit.Width = MaxTextWidth;
        }
    }

    /// <summary>Whether it can be pressed. If not, it looks disabled.</summary>
    public bool Interactable { get => button.Interactable; set => button.Interactable = value; }

    float MaxTextWidth => Width - 2 * Padding - (icon is null ? 0 : iconSize + Spacing);

    protected override void OnUpdate() => Refresh();

    void Refresh()
    {
        var now = (Style, IsOn: Interactable, button.IsPressed, Width);
        if (shown == now)
            return;
        face.Show("", !now.IsOn ? DisabledFace : now.IsPressed ? PressedFace : GetFaceName(Name(Style)));
        if ((shown?.Style, shown?.Width) != (now.Style, now.Width))
        {
            pressed.Load("", PressedFace);
            disabled.Load("", DisabledFace);
        }
        shown = now;
        content.Position = new(0, now.IsPressed ? PressedOffset : RaisedOffset);
        var isLight = Style is ButtonStyle.Gold or ButtonStyle.Flat;
        icon?.Show("", GetIconName(!now.IsOn ? "-off" : isLight ? "-dark" : ""));
        if (text is not null)
            text.Tint = !now.IsOn ? Colours.Disabled : isLight ? Colours.Ink : Colours.Bone;
    }

    string PressedFace => GetFaceName($"{Name(Style)}-pressed");

    string DisabledFace => GetFaceName("disabled");

    /// <summary>Each size has a picture of its own: a stretched one would keep the ornament of large buttons on small ones.</summary>
    string GetFaceName(string variant) => $"{shape}-{variant}@{Node.Size.X:0}x{Node.Size.Y:0}";

    string GetIconName(string variant) => $"icon-{iconName}{variant}@{iconSize:0}";

    static string Name(ButtonStyle style) => style.ToString().ToLowerInvariant();
}
