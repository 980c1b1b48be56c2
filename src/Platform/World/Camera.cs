using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// Shows the nodes below its node in a world of their own: x to the right, y up, z away from the player. The picture is centred on the
/// pivot of the node and moves with it. It shares one order of drawing and touching with everything else.
/// </summary>
public sealed class Camera : Component
{
    static readonly float HalfHeight = WindowArea.MinCanvasSize.Y / 2;

    /// <summary>Upright figures are as flat as paper: when they spin they get narrower, instead of reaching into the world.</summary>
    const float Thickness = 0.001f;

    Matrix4x4 toEye;
    Matrix4x4 canvasTransform;
    bool isViewValid;

    public Camera(Node node) : base(node)
    {
        Eye = new("Eye", node) { EyeOf = this };
        node.Camera = this;
        InvalidateView();
    }

    /// <summary>The camera's position and direction. It moves and turns like any node: <c>camera.Eye.MoveLocal(position, 0.5f)</c>.</summary>
    public Node Eye { get; }

    /// <summary>The angle between the upper and the lower edge of the smallest canvas, in degrees.</summary>
    public float FieldOfView { get; set => Set(ref field, value); } = 40;

    /// <summary>Tilts the picture towards the player: with a higher value, its lower half comes nearer and the upper half goes farther away.</summary>
    public float PictureTilt { get; set => Set(ref field, value); }

    /// <summary>Enlarges the finished picture. Unlike the field of view it keeps the perspective.</summary>
    public float Zoom { get; set => Set(ref field, value); } = 1;

    /// <summary>Widens the ground. Upright figures keep their shape and grow by half as much.</summary>
    public float GroundStretchX { get; set => Set(ref field, value); } = 1;

    /// <summary>Moves the finished picture, in units of the canvas.</summary>
    public Vector2 Shift { get; set => Set(ref field, value); }

    /// <summary>The point of the canvas at which a point of the world is seen.</summary>
    public Vector2 ToCanvas(Vector3 point) => Perspective.Project(Vector4.Transform(point, CanvasTransform));

    /// <summary>The point of the world, at this height, that is seen at a point of the canvas. Null where only sky is seen.</summary>
    public Vector3? ToWorld(Vector2 point, float height = 0)
    {
        var m = CanvasTransform;
        return Perspective.Unproject(point, m.X, m.Z, m.Y * height + m.W) is { } position ? new(position.X, height, position.Y) : null;
    }

    /// <summary>Zooms and shifts the picture so that a part of the ground just fits into a part of the canvas, in its middle.</summary>
    /// <param name="ground">In x and z of the world.</param>
    /// <param name="maxStretchX">The most by which a deep ground may be widened to fill the area.</param>
    public void Fit(Rect ground, Rect area, float maxStretchX = 1)
    {
        (Zoom, GroundStretchX, Shift) = (1, 1, Vector2.Zero);
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in (ReadOnlySpan<Vector2>)[ground.Min, ground.Max, new(ground.Left, ground.Top), new(ground.Right, ground.Bottom)])
        {
            var point = ToCanvas(new(corner.X, 0, corner.Y));
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        var bounds = Rect.Between(min, max);
        Zoom = Math.Min(area.Width / bounds.Width, area.Height / bounds.Height);
        GroundStretchX = Math.Clamp(area.Width / (bounds.Width * Zoom), 1, maxStretchX);
        Shift = area.Center - bounds.Center * new Vector2(Zoom * GroundStretchX, Zoom);
    }

    protected override void OnDestroy()
    {
        Node.Camera = null;
        Eye.Destroy();
        InvalidateView();
    }

    /// <summary>Converts the world to the canvas. The last column holds the distance, by which all others are divided.</summary>
    internal Matrix4x4 CanvasTransform
    {
        get
        {
            UpdateView();
            return canvasTransform;
        }
    }

    /// <summary>Rotates a world transform so that a picture there is upright on the canvas, with a size that fits its distance.</summary>
    internal Matrix4x4 GetBillboardTransform(Matrix4x4 transform)
    {
        UpdateView();
        var modelView = transform * toEye;
        var (scale, _) = EulerAngles.Decompose(modelView, Vector3.Zero);
        var growth = MathF.Sqrt(GroundStretchX);
        scale *= new Vector3(growth / GroundStretchX, growth, 1);
        return new Matrix4x4(
            scale.X, 0, 0, 0,
            0, scale.Y, -Lean * scale.Y, 0,
            0, 0, scale.Z * Thickness, 0,
            modelView.M41, modelView.M42, modelView.M43, 1) * Eye.WorldTransform;
    }

    /// <summary>Distance measured along the ground, so that a jumping figure doesn't come in front of the others.</summary>
    internal float GetGroundDepth(Vector3 point)
    {
        var eye = Eye.WorldTransform;
        // Of the eye's y and z axes, one always points away from the player, wherever it looks.
        var away = new Vector2(eye.M21 + eye.M31, eye.M23 + eye.M33);
        return Vector2.Dot(new(point.X - eye.M41, point.Z - eye.M43), Vector2.Normalize(away));
    }

    /// <summary>Discards the cached view. Everything that faces the eye is placed anew.</summary>
    internal void InvalidateView()
    {
        isViewValid = false;
        foreach (var child in Node.ChildList)
            child.InvalidatePlacement();
    }

    /// <summary>How much nearer the tilt brings a unit of height.</summary>
    float Lean => PictureTilt / Slope;

    float Slope => MathF.Tan(float.DegreesToRadians(FieldOfView) / 2);

    void UpdateView()
    {
        if (isViewValid)
            return;
        isViewValid = true;
        var focalLength = Zoom * HalfHeight / Slope;
        var projection = new Matrix4x4(
            focalLength * GroundStretchX, 0, 0, 0,
            Shift.X * Lean, focalLength + Shift.Y * Lean, 0, Lean,
            Shift.X, Shift.Y, 0, 1,
            0, 0, 0, 0);
        Matrix4x4.Invert(Eye.WorldTransform, out toEye);
        canvasTransform = toEye * projection * Node.WorldTransform;
    }

    void Set<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        InvalidateView();
    }
}
