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

    static readonly int[] ATTRIBUTE_TABLE = [.. Soldier.UnitTypes, Soldier.Treasure];

    readonly Node panelcostgraph, panelattributegraph;
    readonly DeckGraph[] costgraph, attributegraph;
    readonly float away;
    Sequence? sequence;
    bool isByType;

    public CostGraph(Node parent, float width = 320, float height = 92) : base(parent.Place(width, height, "CostGraph"))
    {
        away = width;
        _ = new Clip(Node);
        (panelcostgraph, costgraph) = Panel("Costs", [.. Enumerable.Range(COST_MIN, COST_MAX + 1).Select(cost => ("", cost < COST_MAX ? $"{cost}" : $"{cost}+"))]);
        (panelattributegraph, attributegraph) = Panel("Types", [.. ATTRIBUTE_TABLE.Select(type => (SoldierSigns.Of(type), ""))]);
        panelattributegraph.Position = new(away, 0);

        (Node, DeckGraph[]) Panel(string name, (string Icon, string Label)[] bars)
        {
            var panel = Node.Place(width, height, name);
            var row = panel.Row(0);
            return (panel, Array.ConvertAll(bars, bar => new DeckGraph(row, width / bars.Length, height, bar.Icon, bar.Label)));
        }
    }

    public void Initialize()
    {
        foreach (var bar in costgraph.Concat(attributegraph))
            bar.SetNum(0);
    }

    public void UpdateGraph(IReadOnlyList<int> ids)
    {
        var cards = ids.Select(Data.Card.GetCardData).OfType<staticdata.Card>().ToArray();
        for (var i = 0; i < costgraph.Length; i++)
            costgraph[i].UpdateNum(cards.Count(card => Cost2Index(card.cost) == i));
        for (var i = 0; i < attributegraph.Length; i++)
            attributegraph[i].UpdateNum(cards.Count(card => Attribute2Index(card.attribute) == i));
    }

    /// <summary>The other view slides in.</summary>
    public void UpdateToggle()
    {
        isByType = !isByType;
        var (going, coming) = isByType ? (panelcostgraph, panelattributegraph) : (panelattributegraph, panelcostgraph);
        sequence?.Kill();
        sequence = this.Sequence()
            .Then(going.Move(new Vector2(away, 0), SwitchTime, Ease.OutSine))
            .Then(coming.Move(Vector2.Zero, SwitchTime, Ease.OutSine));
    }

    static int Cost2Index(int cost) => Math.Clamp(cost, COST_MIN, COST_MAX);

    static int Attribute2Index(int attribute) => Array.IndexOf(ATTRIBUTE_TABLE, attribute);
}
