using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Attack and health over a unit's head, with the marks of the moment.</summary>
sealed class UnitModelStatus : GameComponent
{
    const float Smallest = 31, Usual = 42;

    readonly UnitFigure figure;
    readonly Text attack, health;
    readonly Image hitMark;

    public UnitModelStatus(Node layer, UnitParams unit, UnitFigure figure) : base(new Node($"Status_{unit.GetUID()}", layer) { Active = false })
    {
        this.figure = figure;
        attack = Number("stat-attack", -0.54f);
        health = Number("stat-health", 0.54f);
        hitMark = Node.Picture("cell-attack", Usual, Usual);
        hitMark.Node.Position = new(0, Usual);
        ClearHitMark();
        UpdateParam(unit.qaUnit);
    }

    public void UpdateParam(QaUnitParam record) => (attack.Value, health.Value) = ($"{record.ATK()}", $"{record.HP()}");

    public void ViewHitMark(bool taunt, bool range) => hitMark.Node.Active = true;

    public void ClearHitMark() => hitMark.Node.Active = false;

    public void StateActive(bool on, UnitValue value)
    {
    }

    public void ViewStateText(AbilityContents state)
    {
    }

    public void AddStateEffect(int id, string effect, bool on)
    {
    }

    public void DestroyStateEffect(int id)
    {
    }

    public void DamageScale()
    {
        health.Node.Scale = new(1.7f);
        health.Node.Grow(1.3f, 0.25f);
    }

    protected override void OnLateUpdate()
    {
        var camera = Stage.One<CameraUtil>();
        var foot = figure.Node.WorldPosition;
        var scale = camera.ScaleAt(foot) / 119 * BattleField.CellSize;
        Node.Position = camera.Get3DTo2DPoint(foot) + new Vector2(0, 147 * scale);
        Node.Scale = new(MathF.Max(Usual * scale, Smallest) / Usual);
    }

    Text Number(string plate, float side)
    {
        var node = Node.Picture(plate, Usual, Usual).Node;
        node.Position = new(side * Usual, 0);
        return new Text(new Node("Number", node).Fill()) { Face = Face.Serif, Size = 26, Outline = new(Colours.Lacquer, 3) };
    }
}
