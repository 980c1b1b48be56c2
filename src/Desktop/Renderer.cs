using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Morvesk.Desktop;

/// <summary>Draws the stage's draw list, in which everything is already decided.</summary>
sealed class Renderer : IDisposable
{
    /// <summary>Enough for most screens.</summary>
    const int DefaultVertexCount = 4096, DefaultIndexCount = 8192;

    static readonly RasterizerState Clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    readonly GraphicsDevice device;
    readonly Stage stage;
    readonly DrawStates states;
    readonly Textures textures;
    readonly OffscreenTarget offscreenTarget;
    readonly BackgroundCache backgroundCache;
    readonly List<DrawCall> calls = [];
    DynamicVertexBuffer vertexBuffer;
    DynamicIndexBuffer indexBuffer;
    VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[DefaultVertexCount];
    int[] indices = new int[DefaultIndexCount];

    public Renderer(GraphicsDevice device, Stage stage)
    {
        (this.device, this.stage) = (device, stage);
        states = new(device);
        textures = new(device);
        stage.Register<IUploader>(textures);
        offscreenTarget = new(device);
        backgroundCache = new(device, stage, (from, to) => Draw(stage.DrawList, from, to));
        vertexBuffer = CreateVertexBuffer();
        indexBuffer = CreateIndexBuffer();
    }

    public void Draw()
    {
        var list = stage.DrawList;
        if (!list.Batches.IsEmpty)
        {
            BuildCalls(list);
            Upload(list);
            backgroundCache.Update(list, stage.Window.PictureSize);
        }
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        if (list.Batches.IsEmpty)
            return;

        offscreenTarget.BeginIfNeeded(stage.Window.PictureSize, HasMasks(list));
        backgroundCache.DrawCachedPart();
        Draw(list, backgroundCache.Count, list.Indices.Length);
        offscreenTarget.EndAndShow();
    }

    public void Dispose()
    {
        vertexBuffer.Dispose();
        indexBuffer.Dispose();
        offscreenTarget.Dispose();
        backgroundCache.Dispose();
        textures.Dispose();
        states.Dispose();
    }

    /// <param name="from">The first index.</param>
    /// <param name="to">The one after the last.</param>
    void Draw(DrawList list, int from, int to)
    {
        device.RasterizerState = Clipped;
        // A texture that was just made is still bound, while the device still assumes the one that it drew last.
        device.Textures[0] = null;
        device.SetVertexBuffer(vertexBuffer);
        device.Indices = indexBuffer;
        foreach (var call in calls)
        {
            var (first, end) = (Math.Max(call.FirstIndex, from), Math.Min(call.FirstIndex + call.IndexCount, to));
            if (first >= end)
                continue;
            device.ScissorRectangle = call.Clip;
            states.Apply(list.Views[call.View], call.Stencil, call.Texture, call.Finish);
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, first, (end - first) / 3);
        }
    }

    static bool HasMasks(DrawList list)
    {
        foreach (ref readonly var batch in list.Batches)
        {
            if (batch.Stencil.Use == StencilUse.Open)
                return true;
        }
        return false;
    }

    /// <summary>Merges batches of pictures that share a texture into one draw call.</summary>
    void BuildCalls(DrawList list)
    {
        ResizeBuffers(list);
        MemoryMarshal.Cast<Vertex, VertexPositionColorTexture>(list.Vertices).CopyTo(vertices);
        calls.Clear();
        Texture2D? texture = null;
        foreach (ref readonly var batch in list.Batches)
        {
            var clip = ToPixels(batch.Clip);
            if (clip.IsEmpty)
                continue;
            var region = textures.GetOrUpload(batch.Picture, texture, GetTexelsPerPixel(batch, list.Views[batch.View]));
            texture = region.Texture;
            foreach (ref var vertex in vertices.AsSpan(batch.FirstVertex, batch.VertexCount))
                vertex.TextureCoordinate = region.Corner + vertex.TextureCoordinate.ToNumerics() * region.Size;

            var finish = region.IsOpaque ? GetFinish(batch, texture, list.Views[batch.View]) : Finish.Blended;
            var call = new DrawCall(texture, clip, batch.View, batch.Stencil, finish, batch.FirstIndex, batch.IndexCount);
            if (calls.Count > 0 && calls[^1] is var last && last.CanMergeWith(call))
                calls[^1] = last with { IndexCount = last.IndexCount + call.IndexCount };
            else
                calls.Add(call);
        }
    }

    /// <summary>Pixels of the picture per pixel of the screen, along the side where they are fewer: a card that turns over stays sharp.</summary>
    float GetTexelsPerPixel(in Batch batch, in View view)
    {
        if (batch.Picture is not { IsGone: false } picture)
            return 1;
        var (size, halfScreen) = (new Vector2(picture.Width, picture.Height), stage.Window.PictureSize / 2);
        var (first, second, third) = (vertices[batch.FirstVertex], vertices[batch.FirstVertex + 1], vertices[batch.FirstVertex + 2]);
        var middle = Project(second, view);
        return Math.Min(GetEdgeTexelsPerPixel(first, Project(first, view)), GetEdgeTexelsPerPixel(third, Project(third, view)));

        float GetEdgeTexelsPerPixel(in VertexPositionColorTexture vertex, Vector2 position) =>
            ((vertex.TextureCoordinate - second.TextureCoordinate).ToNumerics() * size).Length() / Math.Max(((position - middle) * halfScreen).Length(), 1);
    }

    Finish GetFinish(in Batch batch, Texture2D texture, in View view)
    {
        var (size, halfScreen) = (new Vector2(texture.Width, texture.Height), stage.Window.PictureSize / 2);
        var finish = Finish.PixelPerfect;
        Vector2? roundedShift = null;
        foreach (ref readonly var vertex in vertices.AsSpan(batch.FirstVertex, batch.VertexCount))
        {
            if (vertex.Color.A < byte.MaxValue)
                return Finish.Blended;
            // On the screen y runs up, in pictures down.
            var pixel = (Project(vertex, view) * new Vector2(1, -1) + Vector2.One) * halfScreen;
            var shift = pixel - vertex.TextureCoordinate.ToNumerics() * size;
            roundedShift ??= Vector2.Round(shift);
            if (Vector2.Distance(shift, roundedShift.Value) > 0.01f)
                finish = Finish.Opaque;
        }
        return finish;
    }

    static Vector2 Project(in VertexPositionColorTexture vertex, in View view)
    {
        var point = Vector4.Transform(vertex.Position.ToNumerics(), view.Matrix);
        return new Vector2(point.X, point.Y) / point.W;
    }

    /// <summary>The driver recreates the whole buffers every frame, so they must not stay as large as a long page has made them.</summary>
    void ResizeBuffers(DrawList list)
    {
        if (ChooseCapacity(list.Vertices.Length, vertices.Length, DefaultVertexCount) is var vertexCapacity && vertexCapacity != vertices.Length)
        {
            vertices = new VertexPositionColorTexture[vertexCapacity];
            vertexBuffer.Dispose();
            vertexBuffer = CreateVertexBuffer();
        }
        if (ChooseCapacity(list.Indices.Length, indices.Length, DefaultIndexCount) is var indexCapacity && indexCapacity != indices.Length)
        {
            indices = new int[indexCapacity];
            indexBuffer.Dispose();
            indexBuffer = CreateIndexBuffer();
        }
    }

    static int ChooseCapacity(int needed, int capacity, int defaultCapacity) =>
        needed > capacity || needed < capacity / 8 ? Math.Max(defaultCapacity, needed * 2) : capacity;

    void Upload(DrawList list)
    {
        list.Indices.CopyTo(indices);
        vertexBuffer.SetData(vertices, 0, list.Vertices.Length, SetDataOptions.Discard);
        indexBuffer.SetData(indices, 0, list.Indices.Length, SetDataOptions.Discard);
    }

    /// <summary>Converts to the device's pixels, which count from the upper left corner.</summary>
    Rectangle ToPixels(Rect clip)
    {
        var (min, max) = (stage.Window.ToPicture(clip.Min), stage.Window.ToPicture(clip.Max));
        var (left, right) = ((int)MathF.Round(min.X), (int)MathF.Round(max.X));
        var height = stage.Window.PictureSize.Y;
        var (top, bottom) = ((int)MathF.Round(height - max.Y), (int)MathF.Round(height - min.Y));
        return Rectangle.Intersect(new(left, top, right - left, bottom - top), new(0, 0, (int)stage.Window.PictureSize.X, (int)height));
    }

    DynamicVertexBuffer CreateVertexBuffer() =>
        new(device, VertexPositionColorTexture.VertexDeclaration, vertices.Length, BufferUsage.WriteOnly);

    DynamicIndexBuffer CreateIndexBuffer() => new(device, IndexElementSize.ThirtyTwoBits, indices.Length, BufferUsage.WriteOnly);

    readonly record struct DrawCall(Texture2D Texture, Rectangle Clip, int View, Stencil Stencil, Finish Finish, int FirstIndex, int IndexCount)
    {
        /// <summary>A call that was skipped between the two, because nothing of it is visible, keeps them apart.</summary>
        public bool CanMergeWith(in DrawCall next) =>
            Texture == next.Texture && View == next.View && Clip == next.Clip && Stencil == next.Stencil && Finish == next.Finish
            && FirstIndex + IndexCount == next.FirstIndex;
    }
}
