namespace Morvesk;

partial class RoomInfomation
{
    public const float Width = 616, Height = 264;

    static readonly Color Unlit = new(0.5f, 0.42f, 0.4f);

    static readonly Color Shade = new(0.1f, 0.15f, 0.28f, 0.9f);

    readonly Image roomowner;
    readonly Node playerpanel;
    readonly Text playername;
    readonly Image emblem;
    readonly Image title;
    readonly Image rankIcon;
    readonly Text rank;
    readonly Text win;
    readonly Text status;
    readonly Image lantern;
    readonly Node balloon;
    readonly Text message;

    /// <param name="isOwn">The player himself stands at the left in his own colours, the other one at the right as a shadow.</param>
    public RoomInfomation(Node place, bool isOwn) : base(place.Place(Width, Height, isOwn ? "Player" : "Enemy"))
    {
        var side = isOwn ? "own" : "other";
        Node.Picture($"room-{side}", Width, Height);
        _ = new Ground(Node, Ground.Kind.Picture);
        playerpanel = new Node("Panel", Node).Fill();
        var view = playerpanel.Place(Width - 16, Height - 18, "View");
        view.Position = new(0, 2);
        _ = new Clip(view);
        Floor = view.Place(0, 0, "Floor").At(Anchor.BottomLeft, isOwn ? 100 : 512, -116);
        if (!isOwn)
            ShowShadow();
        Node.Picture($"room-frame-{side}", Width, Height);

        // Own things stand to the right of the figure, the other one's to the left.
        var left = isOwn ? 196 : 20;
        emblem = playerpanel.Picture(92, 92).At(Anchor.TopLeft, left, -18);
        playername = playerpanel.Label("", 33).Typed().Within(isOwn ? 190 : 250).At(Anchor.TopLeft, left + 102, -22);
        roomowner = playerpanel.Icon("home", 30).At(Anchor.TopRight, isOwn ? -84 : -212, -26);
        title = playerpanel.Picture(250, 46).At(Anchor.TopLeft, left + 96, -70);

        var lamp = playerpanel.Place(80, 110, "Lamp").At(Anchor.TopLeft, isOwn ? 532 : 372, -6);
        lantern = lamp.Picture("lantern", 76, 120).At(0, 0);
        status = playerpanel.Label("", 21).At(isOwn ? Anchor.TopRight : Anchor.TopLeft, isOwn ? -18 : 372, -118);

        var standing = playerpanel.Place(220, 96, "Standing").At(isOwn ? Anchor.BottomRight : Anchor.BottomLeft, isOwn ? -10 : 20, 16);
        rankIcon = standing.Picture(92, 92).At(Anchor.Left);
        rank = standing.Label("", 22).Within(124).At(Anchor.Left, 98, 16);
        rank.Tint = Colours.Heading;
        win = standing.Label("", 22).At(Anchor.Left, 98, -16);

        // It hangs below its speaker, so the picture is turned round.
        balloon = playerpanel.Place(196, 88, "Balloon").At(Anchor.BottomLeft, isOwn ? 190 : 244, 18);
        balloon.Covered("balloon", Ground.Kind.Parchment).Scale = new(isOwn ? 1 : -1, -1, 1);
        _ = new Ground(balloon, Ground.Kind.Parchment);
        message = balloon.Label("", 22).Within(164).At(0, -10);
        balloon.Hide();
    }

    /// <summary>Where the figure's feet are, below what can be seen.</summary>
    public Node Floor { get; }

    /// <summary>Whom he leads is only known once the battle begins. Until then everybody is the same shadow on the cloth.</summary>
    void ShowShadow()
    {
        Floor.Scale = new(-0.8f, 0.8f, 1);
        var puppet = new Puppet(Floor) { Tint = Shade, TakesInput = false };
        _ = new Breath(puppet);
        Run(() => puppet.Load("", "Sun Jian"));
    }
}
