namespace Morvesk;

/// <summary>The tab's background: a workshop for shadow puppets. It is loaded when the tab is first opened.</summary>
sealed class WorkshopBackdrop(Node tab) : GameComponent(tab.Inset(0, 0, 0, 0, "Workshop"))
{
    /// <summary>Height of the beam and what hangs from it.</summary>
    public const float Height = 236;

    const float TopOffset = HomeLayout.TopInset;

    /// <summary>The hanging figures: their distance from the middle and their width.</summary>
    static readonly (string Name, float X, float Width)[] HangingFigures =
        [("general", -225, 170), ("dragon", -25, 250), ("unpainted", 149, 130), ("lady", 249, 130)];

    protected override void OnStart()
    {
        var group = new Group(Node) { Opacity = 0 };
        var backdrop = new Backdrop(Node, "", "ground-workshop");
        backdrop.Node.Show();
        foreach (var (index, (name, x, width)) in HangingFigures.Index())
        {
            var figure = Node.Picture($"workshop-{name}", width, 230).At(Anchor.Top, x, -14 - TopOffset).Node;
            _ = new DoSwing(figure) { angle = 1.2f, looptime = 2.2f + index * 0.3f, pingpong = true };
        }
        Node.Picture("workshop-beam", WindowArea.MaxCanvasSize.X, 60).At(Anchor.Top, 0, 14 - TopOffset);
        RunGuarded(async () =>
        {
            await backdrop.Load();
            await group.Fade(1, 0.2f);
        });
    }
}
