namespace Morvesk;

/// <summary>The free areas for the tabs of the home screen.</summary>
static class HomePlaces
{
    /// <summary>Height of the upper bar with the purse, and a gap.</summary>
    public const float UnderPurse = 100 + Kit.Gap;

    /// <summary>Height of the menu at the bottom, and a gap.</summary>
    public const float OverMenu = 120 + Kit.Gap;

    /// <summary>The left part of the upper bar, which the current tab can use. It moves with the bar.</summary>
    public static Node BesidePurse(this Node tab)
    {
        var place = tab.Place(374, 100, "BesidePurse").At(Anchor.TopLeft);
        _ = new Canvas(place) { Order = DrawingOrder.Bar + 1 };
        _ = new Ground(place, Ground.Kind.Lacquer);
        _ = new OnBar(place);
        return place;
    }

    sealed class OnBar(Node place) : GameComponent(place)
    {
        protected override void OnLateUpdate() => Node.Position = PartsProfile?.Place ?? default;
    }
}
