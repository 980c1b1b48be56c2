using System.Numerics;

namespace Morvesk;

/// <summary>Receives touches for the panel of a unit, except where a target lies below it.</summary>
sealed class PanelHitArea(Node node, UnitStatusPlacement placement) : Visual(node)
{
    public override bool Contains(Vector2 point) => base.Contains(point) && !placement.HasTargetAt(point);

    protected override void Draw(DrawList list)
    {
    }
}
