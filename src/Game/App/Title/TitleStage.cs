namespace Morvesk;

/// <summary>The theatre before the play: the name of the game, and two warlords before the rising sun. It stands behind title and login.</summary>
sealed class TitleStage : Component
{
    readonly Warlord[] warlords;

    public TitleStage(Node screen) : base(new Node("TitleStage", screen).Fill())
    {
        var size = WindowArea.LargestCanvas;
        Node.Picture("title-stage", size.X, size.Y);
        foreach (var side in (int[])[-1, 1])
        {
            var lantern = Node.Picture("lantern", 120, 190).At(Anchor.Top, side * 236, -116);
            _ = new DoSwing(lantern.Node) { angle = side * 2.5f, looptime = 2.1f, pingpong = true };
        }
        warlords = [new(Node, "Xiang Yu", -1), new(Node, "Liu Bang", 1)];
        Node.Picture("title-earth", size.X, 250).At(0, (250 - size.Y) / 2);
        Node.Picture("valance", size.X, 170).At(Anchor.Top);
        Node.Picture("title-name", 620, 300).At(Anchor.Top, 0, -152);
    }

    /// <summary>The warlords come in from both sides, and go at each other time and again.</summary>
    public void Begin() => Run(async () =>
    {
        await All([.. warlords.Select(warlord => warlord.Enter())]);
        for (var turn = 0; ; turn++)
        {
            await Seconds(3.5f);
            await warlords[turn % 2].Strike(warlords[(turn + 1) % 2]);
        }
    });
}
