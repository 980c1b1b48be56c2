using System.Numerics;

namespace Morvesk;

/// <summary>What stands upright on the land of the stories. It keeps its size on the screen, however far away it is.</summary>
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
