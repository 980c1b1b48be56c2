namespace Morvesk;

/// <summary>Announces a change in the player's standing: a ribbon drops in front of rays, with an icon above it.</summary>
sealed class AnnouncementBanner : Component
{
    static readonly AESettings Settings = new()
    {
        playtime = 2.2f, width = 640, height = 1136,
        layerdetail =
        [
            new("dark", 0, 0) { baseposition = new(320, 568), alpha = AETrack.Of((0, 0), (0.2f, 100), (1.95f, 100), (2.2f, 0)) },
            new("rays", 0, 0)
            {
                baseposition = new(320, 400), starttime = 0.25f, rotation = AETrack.Of((0, 0), (2.2f, 24)),
                alpha = AETrack.Of((0.25f, 0), (0.6f, 70), (1.95f, 70), (2.2f, 0)), scale = AETrack.Uniform((0.25f, 40), (0.7f, 100, Ease.OutCubic)),
            },
            new("sign", 0, 0)
            {
                baseposition = new(320, 400), starttime = 0.2f, scale = AETrack.Uniform((0.2f, 280), (0.42f, 100, Ease.InQuad)),
                alpha = AETrack.Of((0.2f, 0), (0.34f, 100), (1.95f, 100), (2.2f, 0)),
            },
            new("ribbon", 0, 0)
            {
                baseposition = new(320, 572), scale = AETrack.Of([(0.1f, 0), (0.35f, 100, Ease.OutBack)], [(0, 100)]), starttime = 0.1f,
                alpha = AETrack.Of((1.95f, 100), (2.2f, 0)),
            },
            new("words", 0, 0) { baseposition = new(320, 672), starttime = 0.5f, alpha = AETrack.Of((0.5f, 0), (0.7f, 100), (1.95f, 100), (2.2f, 0)) },
        ],
        layerevent = [new("ribbon", "wiggle", 0.42f, 0, 4), new("ribbon", "wiggle", 0.56f, 0, 0)],
    };

    readonly AEPlayer player;

    /// <param name="ribbon">"ribbon-red" for a gain, "ribbon-blue" for a loss.</param>
    /// <param name="message">One line below the ribbon, or empty.</param>
    public AnnouncementBanner(Node parent, string title, string ribbon, string message = "") : base(new("Banner", parent) { Active = false })
    {
        player = new(Node, Settings);
        var canvasSize = WindowArea.MaxCanvasSize;
        player.GetLayer("dark").Picture("mask-dim", canvasSize.X, canvasSize.Y);
        player.GetLayer("rays").Picture("rays", 760, 760);
        Icon = player.GetLayer("sign").Picture(190, 190);
        player.GetLayer("ribbon").Box(600, 128, "Title").Panel(ribbon, Ground.Kind.Lacquer).Title(title).FitWidth(470).At(0, 9);
        if (message.Length > 0)
            player.GetLayer("words").Box(560, 72, "Words").Board().Label(message, 25).FitWidth(500);
        player.Initialize();
    }

    public Image Icon { get; }

    /// <summary>Completes with the banner.</summary>
    public Task Play() => player.PlayAndHide();

    /// <summary>Ends the banner early.</summary>
    public void Skip()
    {
        if (player.CheckPlay())
            player.Finish();
    }
}
