namespace Morvesk;

/// <summary>Where the tabs of the home screen have room.</summary>
static class HomePlaces
{
    /// <summary>From the upper edge of the canvas to below the bar with the player's purse.</summary>
    public const float UnderPurse = 100 + Kit.Gap;

    /// <summary>From the lower edge of the canvas to above the menu.</summary>
    public const float OverMenu = 120 + Kit.Gap;

    /// <summary>The left part of the upper bar, which is free for the tab that is shown. It comes and goes with the bar.</summary>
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
