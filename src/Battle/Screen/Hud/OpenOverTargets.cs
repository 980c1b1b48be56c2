using System.Numerics;

namespace Morvesk;

/// <summary>Catches the pointer for the panel of a unit, but lets it through to the targets that lie below.</summary>
sealed class OpenOverTargets(Node node, UnitStatusPlace place) : Visual(node)
{
    public override bool Contains(Vector2 point) => base.Contains(point) && !place.IsTarget(point);

    protected override void Draw(DrawList list)
    {
    }
}
