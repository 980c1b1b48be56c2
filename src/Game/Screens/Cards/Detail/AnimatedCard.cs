using staticdata;

namespace Morvesk;

/// <summary>Animates the figure on a large card. It covers the still picture once everything is loaded.</summary>
sealed class AnimatedCard : GameComponent
{
    /// <summary>For a card of 300 × 400. The frame covers the edge of the window.</summary>
    const float Width = 300, Height = 400, SideMargin = 18, TopMargin = 26, BottomMargin = 14;

    const float FadeInTime = 0.25f, GreetingTime = 1.1f;

    readonly Group group;
    readonly Image ground;
    readonly Image front;
    readonly Puppet puppet;
    readonly Breath breath;

    /// <param name="card">The still picture to cover.</param>
    public AnimatedCard(Node card, float width) : base(card.Box(Width, Height, "Living"))
    {
        Node.Scale = new(width / Width, width / Width, 1);
        group = new(Node) { Opacity = 0, CatchesPointer = false };
        ground = Node.Picture(Width, Height);
        var window = Node.Inset(SideMargin, TopMargin, SideMargin, BottomMargin, "Window");
        _ = new Clip(window);
        // Measured from the middle of the card, not of the window.
        var floor = window.Box(0, 0, "Floor");
        puppet = new(floor) { HasShadow = true, TakesInput = false };
        breath = new(puppet);
        front = Node.Picture(Width, Height);
    }

    /// <summary>Has no effect for cards without a figure that could breathe.</summary>
    public async Task Show(Card card)
    {
        if (!await puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()) || puppet.Sheet!.CardPlacement is not { } portrait)
            return;
        breath.Stance = portrait.Stance;
        puppet.SetStance(portrait.Stance);
        puppet.Node.Position = portrait.Feet - new System.Numerics.Vector2(0, (BottomMargin - TopMargin) / 2);
        puppet.Node.Scale = new(portrait.Scale);
        var (back, fore) = (ground.Load(card.AssetBundleCard(), $"{card.AssetCard()}_ground"), front.Load(card.AssetBundleCard(), $"{card.AssetCard()}_front"));
        if (!await back || !await fore)
            return;
        await group.Fade(1, FadeInTime);
    }

    public async Task PlayGreetingAnimation()
    {
        if (puppet.Sheet?.CardPlacement is not { } portrait)
            return;
        breath.Stance = "Skill";
        await Seconds(GreetingTime);
        breath.Stance = portrait.Stance;
    }
}
