namespace Morvesk;

/// <summary>The background of title and login: the game's name, and two warlords in front of the rising sun.</summary>
sealed class TitleStage : Component
{
    readonly Warlord[] warlords;

    public TitleStage(Node screen) : base(new Node("TitleStage", screen).Fill())
    {
        var size = WindowArea.MaxCanvasSize;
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

    /// <summary>The warlords enter from both sides, then strike at each other in turn, without end.</summary>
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
