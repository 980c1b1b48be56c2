namespace Morvesk;

/// <summary>A deck as it looks on the table: three cards, face down.</summary>
public sealed class SleeveFan : GameComponent
{
    static readonly (float Offset, float Angle)[] Poses = [(-0.16f, 13), (0, 3), (0.16f, -7)];

    readonly Image[] cards;

    /// <param name="width">The width of a card.</param>
    public SleeveFan(Node parent, float width) : base(parent.Box(width * 1.5f, width * 1.5f, "Sleeves")) =>
        cards = Array.ConvertAll(Poses, card =>
        {
            var sleeve = Node.Picture(width, width * 4 / 3);
            (sleeve.Node.Position, sleeve.Node.Rotation) = (new(width * card.Offset, 0), new(0, 0, card.Angle));
            return sleeve;
        });

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task Load(int sleeveid)
    {
        if (RPCDeck.GetSleeveData(sleeveid) is { } sleeve)
            await All(cards.Select(Task<bool> (card) => card.Load(sleeve.AssetBundle(), sleeve.Asset())));
    }
}
