namespace Morvesk;

/// <summary>A page of parchment with a heading, over a darkened background.</summary>
public sealed class Window : Component
{
    const float Width = 596;

    readonly Group group;
    readonly Image shadeImage;
    Sequence? entry;

    public Window(Node parent, string title = "", float height = 700) : base(new("Window", parent) { Size = new(Width, height) })
    {
        Shade = new Node("Button_Bg", parent).Fill();
        Shade.MoveToBack();
        shadeImage = new Image(Shade).Show("", "mask-dim").SetAlpha(0);
        group = new(Node);

        var sheet = Node.Panel("dialog", Ground.Kind.Parchment);
        Content = sheet.Inset(36, 80, 36, 44);
        var board = sheet.Box(380, 62, "Heading").At(Anchor.Top, 0, -3);
        _ = new Ground(board, Ground.Kind.Lacquer);
        Title = board.Heading(title).FitWidth(340);
    }

    public Text Title { get; }

    /// <summary>The node for the window's content.</summary>
    public Node Content { get; }

    /// <summary>The dark area around the window, named "Button_Bg".</summary>
    public Node Shade { get; }

    public float Height { get => Node.Size.Y; set => Node.Size = new(Width, value); }

    /// <summary>Plays the entry, in which the window springs towards the player. The first time it runs by itself.</summary>
    public void PlayEntry()
    {
        Hide();
        Node.Scale = new(0.9f, 0.9f, 1);
        entry = this.Sequence().With(Node.ScaleTo(1, 0.2f, Ease.OutBack)).With(group.Fade(1, 0.08f)).With(shadeImage.Fade(1, 0.2f, Ease.OutSine));
    }

    /// <summary>Hides the window at once. Its shade stays as dark as it is.</summary>
    public void Hide()
    {
        entry?.Kill();
        group.Opacity = 0;
    }

    /// <summary>Fades out the window and its shade.</summary>
    public Sequence FadeOut()
    {
        entry?.Kill();
        return entry = this.Sequence().With(group.Fade(0, 0.1f)).With(shadeImage.Fade(0, 0.25f, Ease.InSine));
    }

    /// <summary>A round button in the upper right corner.</summary>
    public PushButton CloseButton(Func<Task> close, string name = "Button_Close") =>
        Node.RoundButton(name, "close", close, style: ButtonStyle.Red).At(Anchor.TopRight, 8, 12);

    /// <inheritdoc cref="CloseButton(Func{Task}, string)"/>
    public PushButton CloseButton(Action close, string name = "Button_Close") => CloseButton(close.ToAsync(), name);

    protected override void OnStart() => PlayEntry();
}
