namespace Morvesk;

/// <summary>Shown instead of an empty list: a waiting figure, a sentence and a button. The figure is loaded on first use.</summary>
sealed class EmptyListView : GameComponent
{
    const float FigureSize = 430;

    readonly string picture;
    readonly Image figure;

    /// <param name="picture">One of the "vigil-" pictures.</param>
    public EmptyListView(Node parent, string picture, string message, string button, string label, string icon, Action onTap) : base(parent.Column(gap: 10))
    {
        this.picture = picture;
        figure = Node.Picture(FigureSize, FigureSize);
        Message = Node.Box(540, 124).Board().Paragraph(message, 480, 25).Aligned(TextAlign.Center);
        Node.GoldButton(button, label, icon, onTap, width: 380);
    }

    /// <summary>Its button opens the battles against other players.</summary>
    public EmptyListView(Node parent, string picture, string message) : this(parent, picture, message, "Button_Versus", "To battle", "multiplayer", () =>
    {
        parent.Stage.Instance<SoundManager>().PlaySE(SE.Accept);
        parent.Stage.Instance<SceneManager>().GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
    })
    {
    }

    public Text Message { get; }

    protected override void OnStart() => figure.Show("", $"vigil-{picture}");
}
