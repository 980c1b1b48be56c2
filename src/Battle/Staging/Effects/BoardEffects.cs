using System.Numerics;

namespace Morvesk;

/// <summary>Shows effects on the board. Like the figures, they face the player.</summary>
static class BoardEffects
{
    /// <summary>World length of a canvas unit, for a cell of usual width.</summary>
    const float Unit = 2f / 119;

    /// <summary>How much nearer to the player an effect is, to cover the figure there.</summary>
    const float Before = 0.1f;

    /// <param name="way">The direction of a blow, or the path to the target, on the board.</param>
    public static void Play(this CameraUtil camera, string effect, Vector3 place, float seconds, Vector3 way = default)
    {
        if (EffectTable.Knows(effect))
            camera.Play(place, seconds, EffectTable.Make(effect, camera.Seen(place, way)));
    }

    /// <summary>Heights are measured on the canvas: seen from above, those of the world would vanish.</summary>
    public static void Play(this CameraUtil camera, Vector3 place, float seconds, params Burst[] bursts)
    {
        var node = new Node("Effect", camera.World) { Scale = new(Unit), WorldPosition = place with { Y = 0, Z = place.Z - Before } };
        _ = new Upright(node);
        Burst.Play(node, seconds, bursts.Select(burst => burst with { Center = new(0, place.Y / Unit) }));
    }

    /// <summary>The path from a point of the board to one of the canvas, in effect units.</summary>
    public static Vector2 WayTo(this CameraUtil camera, Vector2 target, Vector3 place) =>
        (target - camera.Get3DTo2DPoint(place with { Y = 0 })) / (camera.ScaleAt(place with { Y = 0 }) * Unit) - new Vector2(0, place.Y / Unit);

    /// <summary>A path on the board as seen from the camera, in effect units.</summary>
    static Vector2 Seen(this CameraUtil camera, Vector3 place, Vector3 way) =>
        (camera.Get3DTo2DPoint(place + way) - camera.Get3DTo2DPoint(place)) / (camera.ScaleAt(place) * Unit);
}
