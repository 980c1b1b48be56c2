using System.Numerics;
using System.Runtime.InteropServices;

namespace Morvesk.Platform;

/// <summary>
/// Everything to draw in a frame, as a flat list. Visuals add to it in their own coordinates; it applies their position, opacity and
/// clipping. Its memory is reused every frame.
/// </summary>
public sealed class DrawList
{
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];
    readonly List<Batch> batches = [];
    readonly List<View> views = [];
    readonly List<(Camera Camera, int View)> cameras = [];

    public ReadOnlySpan<Vertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    public ReadOnlySpan<int> Indices => CollectionsMarshal.AsSpan(indices);

    public ReadOnlySpan<Batch> Batches => CollectionsMarshal.AsSpan(batches);

    /// <summary>The first view is the canvas.</summary>
    public ReadOnlySpan<View> Views => CollectionsMarshal.AsSpan(views);

    /// <summary>Places whatever is added next on the stage. Starts as the transformation of the visual's node.</summary>
    public Matrix4x4 Transform { get; set; }

    /// <summary>Combined opacity of all groups around the visual.</summary>
    public float Opacity { get; set; }

    /// <summary>In units of the canvas, not in the visual's coordinates.</summary>
    public Rect Clip { get; set; }

    /// <summary>Set by the masks around the visual.</summary>
    public Stencil Stencil { get; set; }

    /// <summary>See <see cref="Visual.CanLag"/>.</summary>
    public bool CanLag { get; set; }

    /// <summary>The projection of what is added next: its index in <see cref="Views"/>.</summary>
    public int View { get; private set; }

    /// <param name="source">The part of the picture in pixels from its upper left corner; a negative size mirrors.</param>
    /// <param name="crop">Cuts off everything outside this rectangle, without changing the clipping.</param>
    public void AddQuad(Picture? picture, Rect target, Rect source, Color tint, Blend blend = Blend.Normal, Rect? crop = null)
    {
        if (crop is { } frame && !Crop(ref target, ref source, frame))
            return;
        var colour = Pack(tint, blend);
        var pixel = picture is null ? Vector2.Zero : new Vector2(1f / picture.Width, 1f / picture.Height);
        var (from, to) = (source.Min * pixel, source.Max * pixel);
        var first = vertices.Count;
        vertices.Add(new(TransformPoint(target.Left, target.Top), colour, from));
        vertices.Add(new(TransformPoint(target.Right, target.Top), colour, new(to.X, from.Y)));
        vertices.Add(new(TransformPoint(target.Right, target.Bottom), colour, to));
        vertices.Add(new(TransformPoint(target.Left, target.Bottom), colour, new(from.X, to.Y)));

        var start = indices.Count;
        indices.AddRange((ReadOnlySpan<int>)[first, first + 1, first + 2, first, first + 2, first + 3]);
        Close(picture, first, start);
    }

    /// <summary>Draws the whole sprite; its borders keep their size while the middle stretches.</summary>
    public void AddSprite(Sprite sprite, Rect target, Color tint, Blend blend = Blend.Normal, Rect? crop = null)
    {
        if (sprite.Border.IsNone)
        {
            AddQuad(sprite.Picture, target, sprite.Source, tint, blend, crop);
            return;
        }

        var (border, source) = (sprite.Border, sprite.Source);
        // Borders that don't fit shrink together, so that corners stay round.
        var units = Math.Min(1 / sprite.Density, Math.Min(
            target.Width / Math.Max(border.Left + border.Right, 1),
            target.Height / Math.Max(border.Top + border.Bottom, 1)));
        var flip = new Vector2(Math.Sign(source.Width), Math.Sign(source.Height));
        ReadOnlySpan<float> x = [target.Left, target.Left + border.Left * units, target.Right - border.Right * units, target.Right];
        ReadOnlySpan<float> y = [target.Top, target.Top - border.Top * units, target.Bottom + border.Bottom * units, target.Bottom];
        ReadOnlySpan<float> u = [source.X, source.X + border.Left * flip.X, source.Max.X - border.Right * flip.X, source.Max.X];
        ReadOnlySpan<float> v = [source.Y, source.Y + border.Top * flip.Y, source.Max.Y - border.Bottom * flip.Y, source.Max.Y];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var part = Rect.Between(new(x[column], y[row + 1]), new(x[column + 1], y[row]));
                if (!part.IsEmpty)
                    AddQuad(sprite.Picture, part, new(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]), tint, blend, crop);
            }
        }
    }

    /// <param name="corners">In the visual's own coordinates, with texture coordinates from 0 to 1.</param>
    /// <param name="triangles">Three indices for each triangle.</param>
    public void AddMesh(Picture? picture, ReadOnlySpan<(Vector3 Position, Vector2 Texture)> corners, ReadOnlySpan<int> triangles, Color tint, Blend blend = Blend.Normal)
    {
        if (triangles.IsEmpty)
            return;
        var colour = Pack(tint, blend);
        var first = vertices.Count;
        foreach (var (position, texture) in corners)
            vertices.Add(new(Vector3.Transform(position, Transform), colour, texture));

        var start = indices.Count;
        foreach (var corner in triangles)
            indices.Add(first + corner);
        Close(picture, first, start);
    }

    internal void Fill(PaintOrder order, View canvas)
    {
        vertices.Clear();
        indices.Clear();
        batches.Clear();
        views.Clear();
        views.Add(canvas);
        cameras.Clear();
        order.Draw(this);
    }

    /// <summary>Places what is added next at this node.</summary>
    internal void SetTransform(Node node)
    {
        (Transform, View) = (node.WorldTransform, 0);
        if (node.Viewer is not { } camera)
            return;
        // Anything that faces the player has no perspective. So it belongs to the flat canvas, and is drawn together with it.
        var projected = Transform * camera.CanvasTransform;
        if (projected.M44 > 0 && Math.Abs(projected.M14) + Math.Abs(projected.M24) < projected.M44 * 1e-6f)
            Transform = projected * (1 / projected.M44);
        else
            View = GetOrAddView(camera);
    }

    /// <returns>Whether anything is left.</returns>
    static bool Crop(ref Rect target, ref Rect source, Rect frame)
    {
        var visible = target.Intersect(frame);
        if (visible.IsEmpty)
            return false;
        var pixels = source.Size / target.Size;
        source = new(
            source.X + (visible.Left - target.Left) * pixels.X, source.Y + (target.Top - visible.Top) * pixels.Y,
            visible.Width * pixels.X, visible.Height * pixels.Y);
        target = visible;
        return true;
    }

    int GetOrAddView(Camera camera)
    {
        foreach (var (known, view) in cameras)
        {
            if (known == camera)
                return view;
        }
        views.Add(new(camera.CanvasTransform * views[0].Matrix));
        cameras.Add((camera, views.Count - 1));
        return views.Count - 1;
    }

    uint Pack(Color tint, Blend blend) => Vertex.Pack(tint with { A = tint.A * Opacity }, blend);

    Vector3 TransformPoint(float x, float y) => Vector3.Transform(new Vector3(x, y, 0), Transform);

    void Close(Picture? picture, int firstVertex, int firstIndex)
    {
        var batch = new Batch(
            picture, Clip, View, Stencil, CanLag, firstVertex, vertices.Count - firstVertex, firstIndex, indices.Count - firstIndex);
        if (batches.Count > 0 && batches[^1] is var last && last.CanMergeWith(batch))
            batches[^1] = last with { VertexCount = last.VertexCount + batch.VertexCount, IndexCount = last.IndexCount + batch.IndexCount };
        else
            batches.Add(batch);
    }
}
