namespace Morvesk;

/// <summary>The light in which a card turns over: dust, jade sparks, blue rays, or a red star with petals.</summary>
static class PackTurnUp
{
    static readonly Recipe Dust = new()
    {
        Count = 10, Area = new(60, 80), Life = (0.4f, 0.8f), Speed = (40, 130), Drag = 3, Spin = (-50, 50), Sizes = [16, 40, 46],
        Colors = [Color.Hex(0xE6CFA4), Color.Hex(0xE6CFA4) with { A = 0 }],
    };

    /// <summary>It belongs to the card, and goes where that goes.</summary>
    /// <param name="width">Of the card.</param>
    public static void PlayEffect(Node pack, int rarity, float width)
    {
        Burst.Play(new Node("Light", pack), 2, rarity >= RaritySigns.Uncommon ? Sparkles.Played(rarity) : [new("fx-dust", Dust)]);
        if (rarity < RaritySigns.Rare)
            return;
        var behind = new Node("Behind", pack) { Index = 0 };
        behind.Run(() => Shine(behind, rarity, width));
    }

    /// <summary>Rays that turn slowly, and before them the red star of an epic card.</summary>
    static async Task Shine(Node place, int rarity, float width)
    {
        const float seconds = 1.9f;
        var rays = place.Picture("rays", width * 3.8f, width * 3.8f);
        (rays.Tint, rays.Node.Scale) = (RaritySigns.LightOf(rarity), new(0.2f));
        _ = rays.Node.Spin(new(0, 0, 70), seconds);
        _ = rays.Node.Grow(1.2f, 0.4f, Ease.OutCubic);
        if (rarity == RaritySigns.Epic)
        {
            var star = place.Picture("pack-star", width * 2, width * 2);
            star.Node.Scale = default;
            _ = star.Node.Spin(new(0, 0, -30), seconds);
            await star.Node.Grow(1, 0.5f, Ease.OutBack);
            await Seconds(seconds - 0.9f);
            _ = star.Node.Grow(0.4f, 0.4f, Ease.InCubic);
            _ = star.Fade(0, 0.4f);
        }
        else
            await Seconds(0.4f);
        await rays.Fade(0, rarity == RaritySigns.Epic ? 0.4f : 1.1f);
        place.Destroy();
    }
}
