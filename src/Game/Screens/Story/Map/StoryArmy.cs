using System.Numerics;

namespace Morvesk;

/// <summary>The story's leader and two soldiers, who march across the map.</summary>
public sealed class StoryArmy : MapObject
{
    const float FigureScale = 0.32f;

    static readonly Vector2[] Positions = [new(0, -6), new(-66, 8), new(-98, -4)];

    readonly Group group;
    readonly Node troop;
    readonly ModelViewer[] figures;

    public StoryArmy(StoryMapContorller map) : base(map, "Army", default)
    {
        group = new(Node) { Opacity = 0 };
        troop = new("Troop", Node);
        // The leader rides in front.
        figures = [.. Positions.Reverse().Select(position => new ModelViewer(new Node("Figure", troop) { Position = position }) { unitScale = FigureScale })];
    }

    /// <summary>Loads the leader, and soldiers of the same clan.</summary>
    public async Task Load(staticdata.Card leader)
    {
        var soldier = Array.Find(SD.sd_Card, card => card.belonging == leader.belonging && card is { rarity: 1, attribute: SoldierKind.Spears or SoldierKind.Infantry }) ?? leader;
        await All(figures.Select((figure, index) => figure.ChangeModel((index == figures.Length - 1 ? leader : soldier).bushou_id)));
    }

    public async Task March(Vector2 from, Vector2 to)
    {
        Node.LocalPosition = new(from, 0);
        troop.Scale = new(from.X > to.X ? -1 : 1, 1, 1);
        _ = group.Fade(1, 0.5f);
        await Seconds(0.5f);
        foreach (var figure in figures)
            figure.SetTrigger("charge");
        _ = this.Sequence().Then(Node.MoveLocal(new Vector3(to, 0), 1.5f, Ease.Linear)).Call(() =>
        {
            foreach (var figure in figures)
                figure.SetTrigger("idle");
        }).Then(group.Fade(0, 0.5f));
        await Seconds(1.5f);
    }
}
