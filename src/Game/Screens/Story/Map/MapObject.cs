using System.Numerics;

namespace Morvesk;

/// <summary>An object that stands upright on the story map. It has the same size on the screen at any distance.</summary>
public abstract class MapObject : GameComponent
{
    readonly StoryMapContorller map;

    protected MapObject(StoryMapContorller map, string name, Vector2 position) : base(new(name, map.map3dobject) { LocalPosition = new(position, 0) })
    {
        this.map = map;
        _ = new Billboard(Node);
    }

    protected override void OnLateUpdate() => Node.Scale = new(map.GetCanvasUnitSize(Node.WorldPosition) * map.ObjectScale);
}
