using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Beasts;

/// <summary>A body along a line, from the tip of its tail (0) to its head (1), cut into pieces that hang from each other.</summary>
/// <param name="halfWidth">Half the width at a place on the line.</param>
sealed class LongBody(string line, int pieces, Func<float, float> halfWidth)
{
    readonly SKPathMeasure spine = new(Shapes.ParseCached(line));

    public SKPoint GetPoint(float position) => GetPointAndDirection(position).Point;

    /// <param name="side">-1 is its belly, 1 its back.</param>
    public SKPoint GetPoint(float position, float side)
    {
        var (point, direction) = GetPointAndDirection(position);
        return point + new SKPoint(direction.Y * halfWidth(position) * side, -direction.X * halfWidth(position) * side);
    }

    /// <summary>The body's direction in degrees; 0 is to the right.</summary>
    public float GetHeading(float position) =>
        MathF.Atan2(GetPointAndDirection(position).Direction.Y, GetPointAndDirection(position).Direction.X) * 180 / MathF.PI;

    /// <summary>Hangs pieces from each other, and the first one from a parent. Those nearer the head lie in front.</summary>
    /// <param name="parentJoint">Where the parent's joint lies.</param>
    /// <param name="paint">Gets a piece, its outline, and where it begins and ends.</param>
    /// <returns>The pieces with their joints.</returns>
    public (PuppetPart Part, SKPoint Joint)[] AttachPieces(Puppet puppet, Bone bone, PuppetPart? parent, SKPoint parentJoint, int first, int last, int layer,
        Action<SKCanvas, SKPath, float, float> paint)
    {
        var step = Math.Sign(last - first);
        var attached = new (PuppetPart Part, SKPoint Joint)[Math.Abs(last - first) + 1];
        for (var i = 0; i < attached.Length; i++)
        {
            var piece = first + i * step;
            var (from, to) = (piece / (float)pieces, (piece + 1f) / pieces);
            var joint = GetPoint(step > 0 ? from : to);
            var pivot = joint - parentJoint;
            parent = puppet.Add(bone, parent, pivot.X, pivot.Y, layer + piece, canvas =>
            {
                canvas.Translate(-joint.X, -joint.Y);
                using var outline = CreateOutline(from, to);
                paint(canvas, outline, from, to);
            });
            attached[i] = (parent, parentJoint = joint);
        }
        return attached;
    }

    /// <summary>The outline has round ends, so that no gap opens at the joints.</summary>
    public SKPath CreateOutline(float from, float to)
    {
        const int steps = 12;
        var (back, belly) = (new List<SKPoint>(), new List<SKPoint>());
        for (var i = 0; i <= steps; i++)
        {
            var position = float.Lerp(from, to, i / (float)steps);
            back.Add(GetPoint(position, 1));
            belly.Insert(0, GetPoint(position, -1));
        }
        return Shapes.Polygon([.. back, .. CreateCap(to, 1), .. belly, .. CreateCap(from, -1)]);

        IEnumerable<SKPoint> CreateCap(float position, int sign)
        {
            var (point, direction) = GetPointAndDirection(position);
            var (normal, radius) = (new SKPoint(direction.Y * sign, -direction.X * sign), halfWidth(position));
            for (var angle = 0.3f; angle < 3; angle += 0.3f)
                yield return new(point.X + radius * (normal.X * MathF.Cos(angle) + direction.X * sign * 0.8f * MathF.Sin(angle)),
                    point.Y + radius * (normal.Y * MathF.Cos(angle) + direction.Y * sign * 0.8f * MathF.Sin(angle)));
        }
    }

    /// <summary>Openings like scales, which point towards the tail.</summary>
    public void PaintScales(SKCanvas canvas, float from, float to, float size, SKColor light)
    {
        using var scales = Shapes.Build(b =>
        {
            var row = 0;
            for (var position = from; position <= to; position += size * 0.62f / spine.Length, row++)
            {
                var (point, direction) = GetPointAndDirection(position);
                var radius = halfWidth(position);
                for (var offset = row % 2 == 0 ? 0 : size / 2; offset < radius + size; offset += size)
                    foreach (var at in offset == 0 ? new[] { 0f } : [offset, -offset])
                        if (at > -radius * 0.5f)
                        {
                            var middle = point + new SKPoint(direction.Y * at, -direction.X * at);
                            b.MoveTo(middle + new SKPoint(direction.Y * size * 0.46f, -direction.X * size * 0.46f));
                            b.QuadTo(middle - new SKPoint(direction.X * size * 1.1f, direction.Y * size * 1.1f), middle - new SKPoint(direction.Y * size * 0.46f, -direction.X * size * 0.46f));
                        }
            }
        });
        canvas.Stroke(scales, light, MathF.Max(1.1f, size * 0.12f));
    }

    /// <summary>The plates of its belly.</summary>
    public void PaintBelly(SKCanvas canvas, float from, float to, float step, SKColor colour, float edge = -0.5f)
    {
        const int steps = 16;
        var positions = Enumerable.Range(0, steps + 1).Select(i => float.Lerp(from, to, i / (float)steps)).ToArray();
        using var belly = Shapes.Polygon([.. positions.Select(position => GetPoint(position, edge)),
            .. positions.Reverse().Select(position => GetPoint(position, -1.1f))]);
        canvas.Fill(belly, colour);
        for (var position = from; position <= to; position += step / spine.Length)
            canvas.Line(GetPoint(position, edge), GetPoint(position + step * 0.4f / spine.Length, -1.1f), Palette.Ink, 1.6f);
        using var rim = Shapes.Build(b => b.AddPoly([.. positions.Select(position => GetPoint(position, edge))], false));
        canvas.Stroke(rim, Palette.Ink, 2);
    }

    (SKPoint Point, SKPoint Direction) GetPointAndDirection(float position)
    {
        spine.GetPositionAndTangent(Math.Clamp(position, 0, 1) * spine.Length, out var point, out var direction);
        return (point, direction);
    }
}
