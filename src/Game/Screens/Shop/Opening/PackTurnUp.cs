namespace Morvesk;

/// <summary>The effect when a card turns over: dust, or sparks in the colour of its rarity, and sometimes rays.</summary>
static class PackTurnUp
{
    static readonly ParticleSettings Dust = new()
    {
        Count = 10, Area = new(60, 80), Life = (0.4f, 0.8f), Speed = (40, 130), Drag = 3, Spin = (-50, 50), Sizes = [16, 40, 46],
        Colors = [Color.Hex(0xE6CFA4), Color.Hex(0xE6CFA4) with { A = 0 }],
    };

    /// <summary>The effect is attached to the card, and moves with it.</summary>
    /// <param name="width">The card's width.</param>
    /// <param name="isInFront">Whether the card is at the front.</param>
    public static void PlayEffect(Node pack, int rarity, float width, bool isInFront)
    {
        Burst.PlayAndDestroy(new Node("Light", pack), 2, rarity >= RaritySigns.Uncommon ? Sparkles.Played(rarity) : [new("fx-dust", Dust)]);
        if (rarity == RaritySigns.Rare || isInFront)
            pack.Run(() => ShowRays(pack, RaritySigns.GetColour(rarity), width * 3.6f, isInFront ? 1.4f : 0.3f));
    }

    /// <summary>Shows rays once, turning slowly.</summary>
    static async Task ShowRays(Node pack, Color colour, float size, float seconds)
    {
        var rays = pack.Picture("rays", size, size);
        (rays.Tint, rays.Node.Scale, rays.Node.Index) = (colour, new(0.2f), 0);
        _ = rays.Node.Spin(new(0, 0, 70), 2.4f);
        await rays.Node.ScaleTo(1.2f, 0.4f, Ease.OutCubic);
        await Seconds(seconds - 0.3f);
        await rays.Fade(0, 0.6f);
        rays.Node.Destroy();
    }
}
