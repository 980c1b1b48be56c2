using System.Numerics;

namespace Morvesk;

/// <summary>
/// The cards of a deck counted by cost or, after <see cref="UpdateToggle"/>, by soldier type.
/// <code>
/// var graph = new CostGraph(place, 320, 92);
/// graph.Initialize();
/// graph.UpdateGraph(ids);          // one entry for each copy
/// </code>
/// </summary>
public sealed class CostGraph : GameComponent
{
    const int COST_MIN = 0, COST_MAX = 8;
    const float SwitchTime = 0.17f;

    static readonly int[] ATTRIBUTE_TABLE = [.. SoldierKind.UnitTypes, SoldierKind.Treasure];

    readonly Node costGraphPanel, typeGraphPanel;
    readonly DeckGraph[] costGraphs, typeGraphs;
    readonly float hiddenX;
    Sequence? sequence;
    bool isByType;

    public CostGraph(Node parent, float width = 320, float height = 92) : base(parent.Box(width, height, "CostGraph"))
    {
        hiddenX = width;
        _ = new Clip(Node);
        (costGraphPanel, costGraphs) = AddPanel("Costs", [.. Enumerable.Range(COST_MIN, COST_MAX + 1).Select(cost => ("", cost < COST_MAX ? $"{cost}" : $"{cost}+"))]);
        (typeGraphPanel, typeGraphs) = AddPanel("Types", [.. ATTRIBUTE_TABLE.Select(type => (SoldierSigns.GetIconName(type), ""))]);
        typeGraphPanel.Position = new(hiddenX, 0);

        (Node, DeckGraph[]) AddPanel(string name, (string Icon, string Label)[] bars)
        {
            var panel = Node.Box(width, height, name);
            var row = panel.Row(0);
            return (panel, Array.ConvertAll(bars, bar => new DeckGraph(row, width / bars.Length, height, bar.Icon, bar.Label)));
        }
    }

    public void Initialize()
    {
        foreach (var bar in costGraphs.Concat(typeGraphs))
            bar.SetNum(0);
    }

    public void UpdateGraph(IReadOnlyList<int> ids)
    {
        var cards = ids.Select(Data.Card.GetCardData).OfType<staticdata.Card>().ToArray();
        for (var i = 0; i < costGraphs.Length; i++)
            costGraphs[i].UpdateNum(cards.Count(card => Cost2Index(card.cost) == i));
        for (var i = 0; i < typeGraphs.Length; i++)
            typeGraphs[i].UpdateNum(cards.Count(card => Attribute2Index(card.attribute) == i));
    }

    /// <summary>Slides the other view in.</summary>
    public void UpdateToggle()
    {
        isByType = !isByType;
        var (outgoing, incoming) = isByType ? (costGraphPanel, typeGraphPanel) : (typeGraphPanel, costGraphPanel);
        sequence?.Kill();
        sequence = this.Sequence()
            .Then(outgoing.Move(new Vector2(hiddenX, 0), SwitchTime, Ease.OutSine))
            .Then(incoming.Move(Vector2.Zero, SwitchTime, Ease.OutSine));
    }

    static int Cost2Index(int cost) => Math.Clamp(cost, COST_MIN, COST_MAX);

    static int Attribute2Index(int attribute) => Array.IndexOf(ATTRIBUTE_TABLE, attribute);
}
