using System.Numerics;

namespace Morvesk;

/// <summary>Shows rising numbers over units that gain something or lose attack.</summary>
sealed class BuffView : BattlePart, IBuffView
{
    /// <summary>Height above the feet, for a cell of usual width.</summary>
    const float Height = 92, UsualCell = 119;

    readonly Node layer;
    readonly Stack<UIBuff> spare = [];

    public BuffView(Node node) : base(node)
    {
        Stage.Put<IBuffView>(this);
        Stage.Put(this);
        layer = new("Buffs", node);
    }

    public void CreateBuff(int amount, UnitParams unit, bool up) => Run(async () =>
    {
        var number = spare.Count > 0 ? spare.Pop() : new(layer);
        var foot = unit.Figure().Node.WorldPosition;
        number.Node.Position = CameraUtil.Get3DTo2DPoint(foot) + new Vector2(0, Height * CameraUtil.ScaleAt(foot) * BattleField.CellSize / UsualCell);
        await number.Run(() => number.ActionAsync(amount, up));
        spare.Push(number);
    });
}
