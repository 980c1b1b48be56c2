using System.Numerics;

namespace Morvesk.Platform;

// The rectangle of a node. The interface and the world on the board are placed in the same way: in a parent without
// size, Position and Depth are plain coordinates. x is right, y up, +z away from the viewer, angles are in degrees.
public sealed partial class Node
{
    bool isPlaced;
    Vector2 size;
    Matrix4x4 world;
    Camera? viewer;

    public Anchor Anchor { get; set => Set(ref field, value); } = Anchor.Middle;

    /// <summary>The point of the rectangle that <see cref="Position"/> sets and around which it rotates and scales, in fractions.</summary>
    public Vector2 Pivot { get; set => Set(ref field, value); } = new(0.5f, 0.5f);

    /// <summary>Offset of the pivot from the anchor.</summary>
    public Vector2 Position { get; set => Set(ref field, value); }

    public float Depth { get; set => Set(ref field, value); }

    /// <summary>How much larger it is than the part of the parent between its anchors.</summary>
    public Vector2 SizeDelta { get; set => Set(ref field, value); }

    public Vector3 Scale { get; set => Set(ref field, value); } = Vector3.One;

    /// <summary>Angles from 0 to 360. The turn about z comes first, then x, then y. Positive z turns anticlockwise.</summary>
    public Vector3 Rotation
    {
        get;
        set => Set(ref field, new(WrapAngle(value.X), WrapAngle(value.Y), WrapAngle(value.Z)));
    }

    /// <summary>The rotation in the plane of the screen.</summary>
    public float Angle
    {
        get => Rotation.Z;
        set => Rotation = Rotation with { Z = value };
    }

    public Vector2 Size
    {
        get
        {
            EnsurePlaced();
            return size;
        }
        set => SizeDelta = value - ParentSize * (Anchor.Max - Anchor.Min);
    }

    /// <summary>Its own rectangle, relative to its pivot.</summary>
    public Rect Rect
    {
        get
        {
            var corner = -Pivot * Size;
            return new(corner.X, corner.Y, size.X, size.Y);
        }
    }

    /// <summary>Converts its own coordinates to those of the stage: units from the centre of the canvas, or places in a camera's world.</summary>
    public Matrix4x4 WorldTransform
    {
        get
        {
            EnsurePlaced();
            return world;
        }
    }

    /// <summary>Converts its children's coordinates to those of the stage or, with a camera here, to those of the camera's world.</summary>
    internal Matrix4x4 ChildTransform => Camera is null ? WorldTransform : Matrix4x4.Identity;

    /// <summary>Position of its pivot relative to the parent's pivot.</summary>
    public Vector3 LocalPosition
    {
        get => new(Position + AnchorPoint, Depth);
        set => (Position, Depth) = (new Vector2(value.X, value.Y) - AnchorPoint, value.Z);
    }

    public Vector3 WorldPosition
    {
        get => WorldTransform.Translation;
        set
        {
            // If the parent has no size at all on one axis, the point can't be converted and the node stays where it is.
            if (Parent is null)
                LocalPosition = value;
            else if (Matrix4x4.Invert(Parent.ChildTransform, out var inverse))
                LocalPosition = Vector3.Transform(value, inverse);
        }
    }

    /// <summary>The smallest upright rectangle around it on the canvas.</summary>
    public Rect Bounds
    {
        get
        {
            var (rect, transform, min, max) = (Rect, CanvasTransform, new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (var corner in (ReadOnlySpan<Vector2>)[rect.Min, rect.Max, new(rect.Left, rect.Top), new(rect.Right, rect.Bottom)])
            {
                var point = Perspective.Project(Vector4.Transform(corner, transform));
                (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            }
            return Rect.Between(min, max);
        }
    }

    /// <summary>Covers its parent, except for a margin on all sides.</summary>
    public Node Fill(float margin = 0)
    {
        (Anchor, Position, SizeDelta) = (Anchor.StretchAll, Vector2.Zero, new(-2 * margin));
        return this;
    }

    /// <summary>Converts a point of the canvas to its own coordinates. Null if it is seen edge-on.</summary>
    public Vector2? ToLocal(Vector2 point)
    {
        var transform = CanvasTransform;
        return Perspective.Unproject(point, transform.X, transform.Y, transform.W);
    }

    /// <summary>Whether a point of the canvas lies in its rectangle as it appears, rotated and scaled.</summary>
    public bool Contains(Vector2 point) => ToLocal(point) is { } local && Rect.Contains(local);

    /// <summary>The camera on a node above it, through which it is seen.</summary>
    internal Camera? Viewer
    {
        get
        {
            EnsurePlaced();
            return viewer;
        }
    }

    /// <summary>Converts its own coordinates to the canvas; below a camera, the last column holds the distance.</summary>
    internal Matrix4x4 CanvasTransform => Viewer is { } camera ? world * camera.CanvasTransform : world;

    /// <summary>The camera on this node.</summary>
    internal Camera? Camera { get; set; }

    /// <summary>The camera that has this node as its eye.</summary>
    internal Camera? EyeOf { get; init; }

    internal bool IsBillboard { get; set => Set(ref field, value); }

    /// <summary>Sets position, rotation and scale from a world matrix; the size stays.</summary>
    internal void PlaceAt(Matrix4x4 target)
    {
        var inverse = Matrix4x4.Identity;
        if (Parent is not null && !Matrix4x4.Invert(Parent.ChildTransform, out inverse))
            return;
        var local = target * inverse;
        LocalPosition = local.Translation;
        (Scale, Rotation) = EulerAngles.Decompose(local, Rotation);
    }

    Vector2 ParentSize => Parent?.Size ?? Vector2.Zero;

    Vector2 AnchorPoint =>
        Parent is null ? Vector2.Zero : Parent.Rect.Min + ParentSize * Vector2.Lerp(Anchor.Min, Anchor.Max, Pivot);

    static float WrapAngle(float degrees)
    {
        var turn = degrees % 360;
        if (turn < 0)
            turn += 360;
        // A tiny negative angle rounds up to a full turn.
        return turn >= 360 ? 0 : turn;
    }

    void Set<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        InvalidatePlacement();
    }

    /// <summary>Stops early at a node that has no place yet, because its children have none either.</summary>
    internal void InvalidatePlacement()
    {
        if (!isPlaced)
            return;
        isPlaced = false;
        foreach (var child in children)
            child.InvalidatePlacement();
        EyeOf?.InvalidateView();
    }

    void EnsurePlaced()
    {
        if (isPlaced)
            return;
        isPlaced = true;
        size = ParentSize * (Anchor.Max - Anchor.Min) + SizeDelta;
        world = Matrix4x4.CreateScale(Scale);
        if (Rotation != Vector3.Zero)
            world *= EulerAngles.ToMatrix(Rotation);
        world.Translation = LocalPosition;
        if (Parent is null)
            return;
        world *= Parent.ChildTransform;
        viewer = Parent.Camera ?? Parent.viewer;
        if (IsBillboard && viewer is not null)
            world = viewer.GetBillboardTransform(world);
    }
}
