namespace Morvesk;

partial class RoomInfomation
{
    public const float Width = 616, Height = 264;

    static readonly Color UnlitTint = new(0.5f, 0.42f, 0.4f);

    readonly Image ownerImage;
    readonly Node playerPanel;
    readonly Text playerName;
    readonly Image emblem;
    readonly Image title;
    readonly Image rankIcon;
    readonly Text rank;
    readonly Text win;
    readonly Text status;
    readonly Image lantern;
    readonly Node balloon;
    readonly Text message;

    /// <param name="isOwn">The player is on the left in their own colours, the opponent on the right as a silhouette.</param>
    public RoomInfomation(Node parent, bool isOwn) : base(parent.Box(Width, Height, isOwn ? "Player" : "Enemy"))
    {
        var side = isOwn ? "own" : "other";
        Node.Picture($"room-{side}", Width, Height);
        _ = new Ground(Node, Ground.Kind.Picture);
        playerPanel = new Node("Panel", Node).Fill();
        var view = playerPanel.Box(Width - 16, Height - 18, "View");
        view.Position = new(0, 2);
        _ = new Clip(view);
        Floor = view.Box(0, 0, "Floor").At(Anchor.BottomLeft, isOwn ? 100 : 526, -116);
        UnknownLeader = new LeaderSilhouette(Floor, isOwn ? 0.74f : 0.8f, isOwn).Node;
        Node.Picture($"room-frame-{side}", Width, Height);

        // The player's details are to the right of the figure, the opponent's to the left.
        var left = isOwn ? 196 : 20;
        emblem = playerPanel.Picture(92, 92).At(Anchor.TopLeft, left, -18);
        var heading = playerPanel.Row(8).At(Anchor.TopLeft, left + 102, -16);
        playerName = heading.Label("", 33).AsPlainText().FitWidth(isOwn ? 178 : 210);
        ownerImage = heading.Icon("home", 30);
        title = playerPanel.Picture(250, 46).At(Anchor.TopLeft, left + 96, -70);

        var lamp = playerPanel.Box(80, 110, "Lamp").At(Anchor.TopLeft, isOwn ? 532 : 362, -6);
        lantern = lamp.Picture("lantern", 76, 120).At(0, 0);
        // Ends before the opponent's halberd.
        status = playerPanel.Label("", 21).At(Anchor.TopRight, isOwn ? -18 : -192, -118);

        var standing = playerPanel.Box(220, 96, "Standing").At(isOwn ? Anchor.BottomRight : Anchor.BottomLeft, isOwn ? -10 : 20, 16);
        rankIcon = standing.Picture(92, 92).At(Anchor.Left);
        rank = standing.Label("", 22).FitWidth(112).At(Anchor.Left, 98, 16);
        rank.Tint = Colours.Heading;
        win = standing.Label("", 22).FitWidth(112).At(Anchor.Left, 98, -16);

        // The balloon hangs below its speaker, so the picture is upside down.
        balloon = playerPanel.Box(216, 92, "Balloon").At(Anchor.BottomLeft, isOwn ? 184 : 240, 14);
        balloon.Panel("balloon", Ground.Kind.Parchment).Scale = new(isOwn ? 1 : -1, -1, 1);
        _ = new Ground(balloon, Ground.Kind.Parchment);
        message = balloon.Label("", 23).FitWidth(192).At(0, -11);
        balloon.Hide();
    }

    /// <summary>The position of the figure's feet, below the visible part.</summary>
    public Node Floor { get; }

    /// <summary>Shown until the leader is known; the opponent's always stays.</summary>
    public Node UnknownLeader { get; }
}
