namespace Morvesk;

/// <summary>The light in which a card turns over: dust, jade sparks, blue rays, or a red star with petals.</summary>
static class PackTurnUp
{
    static readonly Recipe Dust = new()
    {
        Count = 10, Area = new(60, 80), Life = (0.4f, 0.8f), Speed = (40, 130), Drag = 3, Spin = (-50, 50), Sizes = [16, 40, 46],
        Colors = [Color.Hex(0xE6CFA4), Color.Hex(0xE6CFA4) with { A = 0 }],
    };

    public static void PlayEffect(Node pack, int rarity)
    {
        var place = new Node("Light", pack.Parent!) { Position = pack.Position };
        Burst.Play(place, 2, rarity >= RaritySigns.Uncommon ? Sparkles.Played(rarity) : [new("fx-dust", Dust)]);
        if (rarity < RaritySigns.Rare)
            return;
        var behind = new Node("Rays", pack.Parent!) { Position = pack.Position, Index = pack.Index };
        behind.Run(() => Shine(behind, RaritySigns.LightOf(rarity)));
    }

    /// <summary>Rays that turn slowly, once.</summary>
    static async Task Shine(Node place, Color colour)
    {
        var rays = place.Picture("rays", 640, 640);
        (rays.Tint, rays.Node.Scale) = (colour, new(0.2f));
        _ = rays.Node.Spin(new(0, 0, 70), 1.6f);
        await rays.Node.Grow(1.2f, 0.4f, Ease.OutCubic);
        await rays.Fade(0, 1.1f);
        place.Destroy();
    }
}
