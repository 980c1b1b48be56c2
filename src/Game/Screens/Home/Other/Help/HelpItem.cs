namespace Morvesk;

/// <summary>An entry of the help. A tap expands or collapses its content.</summary>
abstract class HelpItem : GameComponent
{
    protected const float Width = 510;

    readonly Node openImage;
    readonly Node closeImage;

    /// <param name="background">The picture behind the title.</param>
    protected HelpItem(Node list, string name, string title, string background, Ground.Kind ground, float height, float fontSize) : base(list.Column(gap: 6))
    {
        var button = Node.Box(Width, height, name);
        var panel = button.Panel($"{background}@{Width:0}x{height:0}", ground);
        _ = new Button(button) { PressedLook = new() { Scale = 0.98f } };
        button.OnTap(Toggle);
        panel.Label(title, fontSize).FitWidth(Width - 90).At(Anchor.Left, 24, 2);
        var colour = ground == Ground.Kind.Parchment ? "-dark" : "";
        openImage = panel.Icon("plus" + colour, 34).At(Anchor.Right, -18, 2).Node;
        closeImage = panel.Icon("minus" + colour, 34).At(Anchor.Right, -18, 2).Node;
        Content = Node.Column(gap: 6);
        UpdateVisibility(false);
    }

    public bool IsOpen
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            UpdateVisibility(value);
            OnToggled();
        }
    }

    /// <summary>Visible only while the entry is expanded.</summary>
    protected Node Content { get; }

    /// <summary>Called when the entry is expanded or collapsed.</summary>
    protected abstract void OnToggled();

    void Toggle()
    {
        SoundManager.PlaySE(SE.Touch);
        IsOpen = !IsOpen;
    }

    void UpdateVisibility(bool isOpen) => (Content.Active, closeImage.Active, openImage.Active) = (isOpen, isOpen, !isOpen);
}
