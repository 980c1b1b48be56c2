using System.Numerics;

namespace Morvesk;

/// <summary>Places effects on the board, where they face the player like the figures.</summary>
static class BoardEffects
{
    /// <summary>A unit of the canvas where a cell is as wide as usual.</summary>
    const float Unit = 2f / 119;

    /// <summary>So much nearer to the player than its place, it lies over the figure there.</summary>
    const float Before = 0.1f;

    /// <param name="way">Over the board: the direction of a blow, or the way to the target.</param>
    public static void Play(this CameraUtil camera, string effect, Vector3 place, float seconds, Vector3 way = default)
    {
        if (EffectTable.Knows(effect))
            camera.Play(place, seconds, EffectTable.Make(effect, camera.Seen(place, way)));
    }

    /// <summary>Heights count on the canvas: seen from above, those of the world would be nothing.</summary>
    public static void Play(this CameraUtil camera, Vector3 place, float seconds, params Burst[] bursts)
    {
        var node = new Node("Effect", camera.World) { Scale = new(Unit), WorldPosition = place with { Y = 0, Z = place.Z - Before } };
        _ = new Upright(node);
        Burst.Play(node, seconds, bursts.Select(burst => burst with { Center = new(0, place.Y / Unit) }));
    }

    /// <summary>From a place of the board to one of the canvas, in units of the effect.</summary>
    public static Vector2 WayTo(this CameraUtil camera, Vector2 target, Vector3 place) =>
        (target - camera.Get3DTo2DPoint(place with { Y = 0 })) / (camera.ScaleAt(place with { Y = 0 }) * Unit) - new Vector2(0, place.Y / Unit);

    /// <summary>A way over the board as it is seen from there, in units of the effect.</summary>
    static Vector2 Seen(this CameraUtil camera, Vector3 place, Vector3 way) =>
        (camera.Get3DTo2DPoint(place + way) - camera.Get3DTo2DPoint(place)) / (camera.ScaleAt(place) * Unit);
}
