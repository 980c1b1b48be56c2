using System.Numerics;

namespace Morvesk;

/// <summary>An object that stands upright on the story map. It has the same size on the screen at any distance.</summary>
public abstract class OnTheLand : GameComponent
{
    readonly StoryMapContorller land;

    protected OnTheLand(StoryMapContorller land, string name, Vector2 place) : base(new(name, land.map3dobject) { LocalPosition = new(place, 0) })
    {
        this.land = land;
        _ = new Upright(Node);
    }

    protected override void OnLateUpdate() => Node.Scale = new(land.UnitAt(Node.WorldPosition) * land.SymbolScale);
}
