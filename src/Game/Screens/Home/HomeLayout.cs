namespace Morvesk;

/// <summary>The space that the bars of the home screen leave for its tabs.</summary>
static class HomeLayout
{
    /// <summary>Height of the upper bar with the purse, and a gap.</summary>
    public const float TopInset = 100 + Kit.Gap;

    /// <summary>Height of the menu at the bottom, and a gap.</summary>
    public const float BottomInset = 120 + Kit.Gap;

    /// <summary>The left part of the upper bar, which the current tab can use. It moves with the bar.</summary>
    public static Node AddTopBarArea(this Node tab)
    {
        var area = tab.Box(374, 100, "BesidePurse").At(Anchor.TopLeft);
        _ = new Canvas(area) { Order = DrawingOrder.Bar + 1 };
        _ = new Ground(area, Ground.Kind.Lacquer);
        _ = new BarFollower(area);
        return area;
    }

    sealed class BarFollower(Node node) : GameComponent(node)
    {
        protected override void OnLateUpdate() => Node.Position = PartsProfile?.CurrentOffset ?? default;
    }
}
