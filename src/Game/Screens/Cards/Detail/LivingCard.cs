using staticdata;

namespace Morvesk;

/// <summary>Animates the figure on a large card. It covers the still picture once everything is loaded.</summary>
sealed class LivingCard : GameComponent
{
    /// <summary>For a card of 300 × 400. The frame covers the edge of the window.</summary>
    const float Width = 300, Height = 400, Side = 18, Over = 26, Under = 14;

    const float ComingTime = 0.25f, Salute = 1.1f;

    readonly Group look;
    readonly Image ground;
    readonly Image front;
    readonly Puppet puppet;
    readonly Breath breath;

    /// <param name="card">The still picture to cover.</param>
    public LivingCard(Node card, float width) : base(card.Place(Width, Height, "Living"))
    {
        Node.Scale = new(width / Width, width / Width, 1);
        look = new(Node) { Opacity = 0, BlocksInput = false };
        ground = Node.Picture(Width, Height);
        var window = Node.Inside(Side, Over, Side, Under, "Window");
        _ = new Clip(window);
        // Measured from the middle of the card, not of the window.
        var floor = window.Place(0, 0, "Floor");
        puppet = new(floor) { HasShadow = true, TakesInput = false };
        breath = new(puppet);
        front = Node.Picture(Width, Height);
    }

    /// <summary>Has no effect for cards without a figure that could breathe.</summary>
    public async Task Show(Card card)
    {
        if (!await puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()) || puppet.Sheet!.Portrait is not { } portrait)
            return;
        breath.Stance = portrait.Stance;
        puppet.Take(portrait.Stance);
        puppet.Node.Position = portrait.Feet - new System.Numerics.Vector2(0, (Under - Over) / 2);
        puppet.Node.Scale = new(portrait.Scale);
        var (back, fore) = (ground.Load(card.AssetBundleCard(), $"{card.AssetCard()}_ground"), front.Load(card.AssetBundleCard(), $"{card.AssetCard()}_front"));
        if (!await back || !await fore)
            return;
        await look.Fade(1, ComingTime);
    }

    public async Task Greet()
    {
        if (puppet.Sheet?.Portrait is not { } portrait)
            return;
        breath.Stance = "Skill";
        await Seconds(Salute);
        breath.Stance = portrait.Stance;
    }
}
