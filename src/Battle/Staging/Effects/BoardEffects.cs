using System.Numerics;

namespace Morvesk;

/// <summary>Shows effects on the board. Like the figures, they face the player.</summary>
static class BoardEffects
{
    /// <summary>World length of a canvas unit, for a cell of default width.</summary>
    const float CanvasUnit = 2f / 119;

    /// <summary>How much nearer to the player an effect is, to cover the figure there.</summary>
    const float DepthOffset = 0.1f;

    /// <param name="direction">The direction of a blow, or the path to the target, on the board.</param>
    public static void Play(this CameraUtil camera, string effect, Vector3 position, float seconds, Vector3 direction = default)
    {
        if (EffectTable.Contains(effect))
            camera.Play(position, seconds, EffectTable.CreateBursts(effect, camera.ProjectDirection(position, direction)));
    }

    /// <summary>Heights are measured on the canvas: seen from above, those of the world would vanish.</summary>
    public static void Play(this CameraUtil camera, Vector3 position, float seconds, params Burst[] bursts)
    {
        var node = new Node("Effect", camera.World) { Scale = new(CanvasUnit), WorldPosition = position with { Y = 0, Z = position.Z - DepthOffset } };
        _ = new Billboard(node);
        Burst.PlayAndDestroy(node, seconds, bursts.Select(burst => burst with { RotationCenter = new(0, position.Y / CanvasUnit) }));
    }

    /// <summary>The path from a point of the board to one of the canvas, in effect units.</summary>
    public static Vector2 GetEffectPathTo(this CameraUtil camera, Vector2 target, Vector3 start) =>
        (target - camera.Get3DTo2DPoint(start with { Y = 0 })) / (camera.GetScale(start with { Y = 0 }) * CanvasUnit) - new Vector2(0, start.Y / CanvasUnit);

    /// <summary>A path on the board as seen from the camera, in effect units.</summary>
    static Vector2 ProjectDirection(this CameraUtil camera, Vector3 position, Vector3 direction) =>
        (camera.Get3DTo2DPoint(position + direction) - camera.Get3DTo2DPoint(position)) / (camera.GetScale(position) * CanvasUnit);
}
