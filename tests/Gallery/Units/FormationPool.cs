using System.Numerics;
using staticdata;

namespace Morvesk.Gallery;

/// <summary>Lends figures for a troop and takes them back, so that few are made however often the troop changes.</summary>
sealed class FormationPool(Node node) : GameComponent(node)
{
    /// <summary>From a step in the formation to units of the canvas.</summary>
    static readonly Vector2 Step = new(92, -64);

    static readonly float[] shineitai_xdiff = [-0.5f, 0.5f];
    static readonly float[][] zouhyou_xdiff = [[-1, 1, -2, 2], [-1.5f, 0.5f, -2.5f, 1.5f]];

    const float shineitai_zdiff = -0.7f, zouhyou_zdiff = -1.5f;

    public void BushouFormation(Node parent, Model model, int count) => PlaceFigures(parent, model, count, static _ => default);

    public void ShineitaiFormation(Node parent, Model model, int count) =>
        PlaceFigures(parent, model, count, static n => new(shineitai_xdiff[n % 2], shineitai_zdiff));

    /// <param name="anchors">Each member stands on one of them, at random, and moves with it.</param>
    public void ZouhyouFormation(Node parent, IReadOnlyList<Node> anchors, Model model, int count)
    {
        foreach (var member in PlaceFigures(parent, model, count, GetSoldierPosition))
        {
            if (anchors.Count > 0)
                member.SetParent(anchors[Stage.Random.Next(anchors.Count)], keepWorldTransform: true);
        }

        // The middle files stand half a step back.
        static Vector2 GetSoldierPosition(int n) => new(zouhyou_xdiff[n / 4 % 2][n % 4], n / 4 * zouhyou_zdiff - (n % 4 is 1 or 2 ? 0.5f : 0));
    }

    /// <summary>Takes back all that stand there.</summary>
    public void ReturnBushou(Node parent)
    {
        foreach (var member in parent.Children.ToArray())
        {
            member.SetParent(Node);
            member.Hide();
        }
    }

    /// <summary>Far ones first, since later ones are drawn over them.</summary>
    List<Node> PlaceFigures(Node parent, Model model, int count, Func<int, Vector2> getPosition)
    {
        var members = new List<Node>();
        foreach (var position in Enumerable.Range(0, count).Select(getPosition).OrderBy(static position => position.Y))
        {
            var member = GetOrAddFigure(model);
            member.SetParent(parent);
            (member.Position, member.Scale) = (position * Step, new(1));
            member.Show();
            members.Add(member);
        }
        return members;
    }

    Node GetOrAddFigure(Model model)
    {
        var name = model.player_unit;
        if (Node.Children.FirstOrDefault(member => member.Name == name) is { } free)
            return free;
        var figure = new ModelViewer(new(name, Node)) { unitScale = 0.34f };
        _ = figure.Run(() => figure.ChangeModel(model));
        return figure.Node;
    }
}
