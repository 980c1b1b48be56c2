namespace Morvesk;

/// <summary>Shown instead of an empty list: a waiting figure, a sentence and a button. The figure is loaded on first use.</summary>
sealed class Vigil : GameComponent
{
    const float Gate = 430;

    readonly string picture;
    readonly Image gate;

    /// <param name="picture">One of the "vigil-" pictures.</param>
    public Vigil(Node place, string picture, string words, string button, string label, string icon, Action act) : base(place.Column(gap: 10))
    {
        this.picture = picture;
        gate = Node.Picture(Gate, Gate);
        Words = Node.Place(540, 124).Board().Sentence(words, 480, 25).Aligned(TextAlign.Center);
        Node.GoldButton(button, label, icon, act, width: 380);
    }

    /// <summary>Its button opens the battles against other players.</summary>
    public Vigil(Node place, string picture, string words) : this(place, picture, words, "Button_Versus", "To battle", "multiplayer", () =>
    {
        place.Stage.Instance<SoundManager>().PlaySE(SE.Accept);
        place.Stage.Instance<SceneManager>().GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
    })
    {
    }

    public Text Words { get; }

    protected override void OnStart() => gate.Show("", $"vigil-{picture}");
}
