using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Beasts;

/// <summary>A body along a line, from the tip of its tail (0) to its head (1), cut into pieces that hang from each other.</summary>
/// <param name="halfWidth">Half the width at a place on the line.</param>
sealed class LongBody(string line, int pieces, Func<float, float> halfWidth)
{
    readonly SKPathMeasure way = new(Shapes.Of(line));

    public SKPoint At(float place) => Stand(place).Point;

    /// <param name="side">-1 is its belly, 1 its back.</param>
    public SKPoint At(float place, float side)
    {
        var (point, ahead) = Stand(place);
        return point + new SKPoint(ahead.Y * halfWidth(place) * side, -ahead.X * halfWidth(place) * side);
    }

    /// <summary>The body's direction in degrees; 0 is to the right.</summary>
    public float Heading(float place) => MathF.Atan2(Stand(place).Ahead.Y, Stand(place).Ahead.X) * 180 / MathF.PI;

    /// <summary>Hangs pieces from each other, and the first one from a parent. Those nearer the head lie in front.</summary>
    /// <param name="start">Where the parent's joint lies.</param>
    /// <param name="paint">Gets a piece, its outline, and where it begins and ends.</param>
    /// <returns>The pieces with their joints.</returns>
    public (PuppetPart Part, SKPoint Joint)[] Hang(Puppet puppet, Bone bone, PuppetPart? parent, SKPoint start, int first, int last, int layer,
        Action<SKCanvas, SKPath, float, float> paint)
    {
        var way = Math.Sign(last - first);
        var hung = new (PuppetPart Part, SKPoint Joint)[Math.Abs(last - first) + 1];
        for (var i = 0; i < hung.Length; i++)
        {
            var piece = first + i * way;
            var (from, to) = (piece / (float)pieces, (piece + 1f) / pieces);
            var joint = At(way > 0 ? from : to);
            var pivot = joint - start;
            parent = puppet.Add(bone, parent, pivot.X, pivot.Y, layer + piece, canvas =>
            {
                canvas.Translate(-joint.X, -joint.Y);
                using var outline = Piece(from, to);
                paint(canvas, outline, from, to);
            });
            hung[i] = (parent, start = joint);
        }
        return hung;
    }

    /// <summary>The outline has round ends, so that no gap opens at the joints.</summary>
    public SKPath Piece(float from, float to)
    {
        const int steps = 12;
        var (back, belly) = (new List<SKPoint>(), new List<SKPoint>());
        for (var i = 0; i <= steps; i++)
        {
            var place = float.Lerp(from, to, i / (float)steps);
            back.Add(At(place, 1));
            belly.Insert(0, At(place, -1));
        }
        return Shapes.Polygon([.. back, .. Cap(to, 1), .. belly, .. Cap(from, -1)]);

        IEnumerable<SKPoint> Cap(float place, int way)
        {
            var (point, ahead) = Stand(place);
            var (across, reach) = (new SKPoint(ahead.Y * way, -ahead.X * way), halfWidth(place));
            for (var angle = 0.3f; angle < 3; angle += 0.3f)
                yield return new(point.X + reach * (across.X * MathF.Cos(angle) + ahead.X * way * 0.8f * MathF.Sin(angle)),
                    point.Y + reach * (across.Y * MathF.Cos(angle) + ahead.Y * way * 0.8f * MathF.Sin(angle)));
        }
    }

    /// <summary>Openings like scales, which point towards the tail.</summary>
    public void CutScales(SKCanvas canvas, float from, float to, float size, SKColor light)
    {
        using var scales = Shapes.Build(b =>
        {
            var row = 0;
            for (var place = from; place <= to; place += size * 0.62f / way.Length, row++)
            {
                var (point, ahead) = Stand(place);
                var wide = halfWidth(place);
                for (var across = row % 2 == 0 ? 0 : size / 2; across < wide + size; across += size)
                    foreach (var at in across == 0 ? new[] { 0f } : [across, -across])
                        if (at > -wide * 0.5f)
                        {
                            var middle = point + new SKPoint(ahead.Y * at, -ahead.X * at);
                            b.MoveTo(middle + new SKPoint(ahead.Y * size * 0.46f, -ahead.X * size * 0.46f));
                            b.QuadTo(middle - new SKPoint(ahead.X * size * 1.1f, ahead.Y * size * 1.1f), middle - new SKPoint(ahead.Y * size * 0.46f, -ahead.X * size * 0.46f));
                        }
            }
        });
        canvas.Line(scales, light, MathF.Max(1.1f, size * 0.12f));
    }

    /// <summary>The plates of its belly.</summary>
    public void PaintBelly(SKCanvas canvas, float from, float to, float step, SKColor colour, float edge = -0.5f)
    {
        const int steps = 16;
        var places = Enumerable.Range(0, steps + 1).Select(i => float.Lerp(from, to, i / (float)steps)).ToArray();
        using var belly = Shapes.Polygon([.. places.Select(place => At(place, edge)), .. places.Reverse().Select(place => At(place, -1.1f))]);
        canvas.Fill(belly, colour);
        for (var place = from; place <= to; place += step / way.Length)
            canvas.Line(At(place, edge), At(place + step * 0.4f / way.Length, -1.1f), Palette.Ink, 1.6f);
        using var rim = Shapes.Build(b => b.AddPoly([.. places.Select(place => At(place, edge))], false));
        canvas.Line(rim, Palette.Ink, 2);
    }

    (SKPoint Point, SKPoint Ahead) Stand(float place)
    {
        way.GetPositionAndTangent(Math.Clamp(place, 0, 1) * way.Length, out var point, out var ahead);
        return (point, ahead);
    }
}
