namespace Morvesk;

/// <summary>An entry of the help. A tap expands or collapses its content.</summary>
abstract class HelpItem : GameComponent
{
    protected const float Width = 510;

    readonly Node openImage;
    readonly Node closeImage;

    /// <param name="strip">The picture behind the title.</param>
    protected HelpItem(Node list, string name, string title, string strip, Ground.Kind ground, float height, float letters) : base(list.Column(gap: 6))
    {
        var button = Node.Place(Width, height, name);
        var cover = button.Covered($"{strip}@{Width:0}x{height:0}", ground);
        _ = new Button(button) { WhenPressed = new() { Scale = 0.98f } };
        button.OnTap(Turn);
        cover.Label(title, letters).Within(Width - 90).At(Anchor.Left, 24, 2);
        var colour = ground == Ground.Kind.Parchment ? "-dark" : "";
        openImage = cover.Icon("plus" + colour, 34).At(Anchor.Right, -18, 2).Node;
        closeImage = cover.Icon("minus" + colour, 34).At(Anchor.Right, -18, 2).Node;
        Content = Node.Column(gap: 6);
        Show(false);
    }

    public bool IsOpen
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Show(value);
            OnTurned();
        }
    }

    /// <summary>Visible only while the entry is expanded.</summary>
    protected Node Content { get; }

    /// <summary>Called when this is expanded or collapsed.</summary>
    protected abstract void OnTurned();

    void Turn()
    {
        SoundManager.PlaySE(SE.Touch);
        IsOpen = !IsOpen;
    }

    void Show(bool isOpen) => (Content.Active, closeImage.Active, openImage.Active) = (isOpen, isOpen, !isOpen);
}
