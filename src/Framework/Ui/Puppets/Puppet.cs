using System.Numerics;

namespace Morvesk;

/// <summary>A figure of the shadow theatre. Its feet stand on the pivot of its node. To move it, turn its <see cref="Angles"/>.</summary>
public sealed class Puppet(Node node) : Visual(node)
{
    static readonly Color ShadowColour = Colours.Lacquer with { A = 0.32f };
    static readonly Vector2 ShadowShift = new(-9, -7);

    PuppetSheet? sheet;
    Matrix3x2[] joints = [];

    public PuppetSheet? Sheet
    {
        get => sheet;
        private set
        {
            sheet = value;
            joints = new Matrix3x2[value?.Parts.Length ?? 0];
            Angles = new float[joints.Length];
            SetStance("Idle");
        }
    }

    /// <summary>The angle of each part of the sheet, in degrees anticlockwise.</summary>
    public float[] Angles { get; private set; } = [];

    public Vector2 Shift { get; set; }

    /// <summary>Whether the lamp throws its shadow on the screen behind it.</summary>
    public bool HasShadow { get; set; }

    /// <summary>Colour of the light on the figure; clear for none.</summary>
    public Color AddedLight { get; set; } = Color.Clear;

    /// <summary>It breathes all the time, so slowly that it may be drawn a frame late.</summary>
    protected override bool CanLag => true;

    /// <summary>Loads a figure, and returns whether it exists. It stays loaded for as long as this puppet lives.</summary>
    public async Task<bool> Load(string bundle, string name)
    {
        Sheet = await Stage.Assets.Load<PuppetSheet>(bundle, name, owner: this);
        return sheet is not null;
    }

    /// <summary>Takes a stance at once.</summary>
    public void SetStance(string stance)
    {
        if (sheet is null || !sheet.Stances.TryGetValue(stance, out var pose))
            return;
        pose.Angles.CopyTo(Angles, 0);
        Shift = pose.Shift;
    }

    /// <summary>The area that the figure covers in its current pose, in its own coordinates.</summary>
    public Rect GetBounds()
    {
        PlaceJoints();
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var i = 0; i < joints.Length; i++)
        {
            var area = sheet!.Parts[i].Area;
            if (area.IsEmpty)
                continue;
            foreach (var corner in (ReadOnlySpan<Vector2>)[area.Min, area.Max, new(area.Left, area.Top), new(area.Right, area.Bottom)])
            {
                var point = Vector2.Transform(corner, joints[i]);
                (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            }
        }
        return Rect.Between(min, max);
    }

    protected override void Draw(DrawList list)
    {
        if (sheet is null or { Picture.IsGone: true })
            return;
        PlaceJoints();
        var transform = list.Transform;
        if (HasShadow)
            Draw(list, sheet, Matrix4x4.CreateTranslation(new(ShadowShift, 0)) * transform, ShadowColour);
        Draw(list, sheet, transform, Tint);
        if (AddedLight.A > 0)
            Draw(list, sheet, transform, AddedLight, Blend.Additive);
    }

    void Draw(DrawList list, PuppetSheet sheet, Matrix4x4 transform, Color colour, Blend blend = Blend.Normal)
    {
        foreach (var i in sheet.DrawOrder)
        {
            if (sheet.Shapes[i] is not { Length: > 0 } shape)
                continue;
            list.Transform = new Matrix4x4(joints[i]) * transform;
            list.AddMesh(sheet.Picture, shape, Silhouette.Triangles, colour, blend);
        }
    }

    void PlaceJoints()
    {
        for (var i = 0; i < joints.Length; i++)
        {
            var part = sheet!.Parts[i];
            var parent = part.Parent < 0 ? Matrix3x2.CreateTranslation(Shift) : joints[part.Parent];
            var turn = Matrix3x2.CreateRotation(Angles[i] * MathF.PI / 180);
            joints[i] = part.KeepsAngle
                ? turn * Matrix3x2.CreateTranslation(Vector2.Transform(part.Pivot, parent))
                : turn * Matrix3x2.CreateTranslation(part.Pivot) * parent;
        }
    }
}
