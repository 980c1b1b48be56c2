namespace Morvesk;

/// <summary>A button of the kit, with words, an icon or both.</summary>
public sealed class PushButton : Component
{
    const float Letters = 28, Edge = 24, Between = 10;

    /// <summary>How far the content is above the middle: the face lies above foot and shadow, and comes down when the button is pressed.</summary>
    const float Rise = 4, Fall = -2;

    readonly string shape;
    readonly string sign;
    readonly float signSize;
    readonly Image face;

    /// <summary>Never visible: they only preload the pictures of the pressed and the disabled button, so that these appear without delay.</summary>
    readonly Image pressed, off;

    readonly Button button;
    readonly Node content;
    readonly Image? icon;
    readonly Text? words;
    readonly FitLetters? fit;
    (ButtonStyle Style, bool IsOn, bool IsPressed, float Width)? shown;

    /// <param name="shape">"button" or "round".</param>
    /// <param name="sign">Name of an icon, or empty.</param>
    /// <param name="act">The action of a tap.</param>
    internal PushButton(Node node, string shape, ButtonStyle style, string label, string sign, float signSize, Func<Task> act) : base(node)
    {
        (this.shape, this.sign, this.signSize) = (shape, sign, signSize);
        face = new(node);
        pressed = new(node) { Enabled = false };
        off = new(node) { Enabled = false };
        button = new(node) { WhenPressed = new() { Scale = 0.97f } };
        Events = new(node) { Act = act };
        _ = new Ground(node, Ground.Kind.Lacquer);
        content = node.Row(Between);
        if (sign.Length > 0)
        {
            icon = content.Picture(signSize, signSize);
            // Preloaded like the faces.
            new Image(icon.Node) { Enabled = false }.Load("", IconFor("-off"));
        }
        if (label.Length > 0 || sign.Length == 0)
            fit = new(words = content.Label(label, Letters), Room);
        Style = style;
        Refresh();
    }

    /// <summary>Turns taps into the action.</summary>
    public CustomButtonClickEvent Events { get; }

    public ButtonStyle Style { get; set; }

    /// <summary>Long words get smaller letters.</summary>
    public string Label
    {
        get => words?.Value ?? "";
        set
        {
            if (words is null)
                return;
            words.Value = value;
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
                fit.Width = Room;
        }
    }

    /// <summary>Whether it can be pressed. If not, it looks disabled.</summary>
    public bool Interactable { get => button.Interactable; set => button.Interactable = value; }

    /// <summary>The width that is left for the words.</summary>
    float Room => Width - 2 * Edge - (icon is null ? 0 : signSize + Between);

    protected override void OnUpdate() => Refresh();

    void Refresh()
    {
        var now = (Style, IsOn: Interactable, button.IsPressed, Width);
        if (shown == now)
            return;
        face.Show("", !now.IsOn ? FaceOff : now.IsPressed ? FacePressed : FaceFor(Name(Style)));
        if ((shown?.Style, shown?.Width) != (now.Style, now.Width))
        {
            pressed.Load("", FacePressed);
            off.Load("", FaceOff);
        }
        shown = now;
        content.Position = new(0, now.IsPressed ? Fall : Rise);
        var isLight = Style is ButtonStyle.Gold or ButtonStyle.Flat;
        icon?.Show("", IconFor(!now.IsOn ? "-off" : isLight ? "-dark" : ""));
        if (words is not null)
            words.Tint = !now.IsOn ? Colours.Off : isLight ? Colours.Ink : Colours.Bone;
    }

    string FacePressed => FaceFor($"{Name(Style)}-pressed");

    string FaceOff => FaceFor("disabled");

    /// <summary>Each size has a picture of its own: a stretched one would keep the ornament of large buttons on small ones.</summary>
    string FaceFor(string look) => $"{shape}-{look}@{Node.Size.X:0}x{Node.Size.Y:0}";

    string IconFor(string look) => $"icon-{sign}{look}@{signSize:0}";

    static string Name(ButtonStyle style) => style.ToString().ToLowerInvariant();
}
