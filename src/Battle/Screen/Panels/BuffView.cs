using System.Numerics;

namespace Morvesk;

/// <summary>Shows rising numbers over units that gain something or lose attack.</summary>
sealed class BuffView : BattlePart, IBuffView
{
    /// <summary>Height above the feet, for a cell of default width.</summary>
    const float Height = 92, DefaultCellWidth = 119;

    readonly Node layer;
    readonly Stack<UIBuff> pool = [];

    public BuffView(Node node) : base(node)
    {
        Stage.Register<IBuffView>(this);
        Stage.Register(this);
        layer = new("Buffs", node);
    }

    public void CreateBuff(int amount, UnitParams unit, bool up) => Run(async () =>
    {
        var number = pool.Count > 0 ? pool.Pop() : new(layer);
        var foot = unit.GetFigure().Node.WorldPosition;
        number.Node.Position = CameraUtil.Get3DTo2DPoint(foot) + new Vector2(0, Height * CameraUtil.GetScale(foot) * BattleField.CellSize / DefaultCellWidth);
        await number.Run(() => number.ActionAsync(amount, up));
        pool.Push(number);
    });
}
