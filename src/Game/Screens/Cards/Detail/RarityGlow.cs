using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>The light behind a rare card and the sparks around it. Common cards have none.</summary>
sealed class RarityGlow : GameComponent
{
    /// <summary>Offsets from the middle, in fractions of the card.</summary>
    static readonly Vector2[] SparkOffsets = [new(0.47f, 0.4f), new(-0.5f, 0.12f), new(0.52f, -0.2f), new(-0.44f, 0.49f), new(0.1f, 0.53f), new(-0.5f, -0.34f)];

    public RarityGlow(Node parent, Card card, float width) : base(parent.Box(width, width * 4 / 3, "Shine"))
    {
        if (card.rarity is < RaritySigns.Rare or > RaritySigns.Epic)
            return;
        var isEpic = card.rarity == RaritySigns.Epic;
        var light = Node.Picture("glow-lamp", width * 1.9f, width * 2.2f);
        light.Blend = Blend.Additive;
        light.SetAlpha(isEpic ? 0.55f : 0.3f);
        foreach (var (i, offset) in SparkOffsets.Take(isEpic ? 6 : 3).Index())
        {
            var spark = Node.Picture("spark", 34, 34);
            spark.Blend = Blend.Additive;
            spark.Node.Position = offset * Node.Size;
            Twinkle(spark, i * 0.43f);
        }
    }

    void Twinkle(Image spark, float delay) => Run(async () =>
    {
        (spark.Node.Scale, spark.Tint) = (Vector3.Zero, Color.White);
        await Seconds(delay);
        while (true)
        {
            await spark.Node.ScaleTo(1, 0.5f, Ease.OutSine);
            await spark.Node.ScaleTo(0, 0.9f, Ease.InSine);
            await Seconds(1.2f);
        }
    });
}
