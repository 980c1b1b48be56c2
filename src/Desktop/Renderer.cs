using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Morvesk.Desktop;

/// <summary>Draws the stage's draw list, in which everything is already decided.</summary>
sealed class Renderer : IDisposable
{
    /// <summary>Usual sizes of the buffers, enough for most screens.</summary>
    const int UsualCorners = 4096, UsualTriangles = 8192;

    static readonly RasterizerState Clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    readonly GraphicsDevice device;
    readonly Stage stage;
    readonly DrawStates states;
    readonly Textures textures;
    readonly Stretching stretching;
    readonly StillPart still;
    readonly List<Call> calls = [];
    DynamicVertexBuffer vertices;
    DynamicIndexBuffer indices;
    VertexPositionColorTexture[] corners = new VertexPositionColorTexture[UsualCorners];
    int[] triangles = new int[UsualTriangles];

    public Renderer(GraphicsDevice device, Stage stage)
    {
        (this.device, this.stage) = (device, stage);
        states = new(device);
        textures = new(device);
        stage.Put<IUploader>(textures);
        stretching = new(device);
        still = new(device, stage, (from, to) => Draw(stage.Drawing, from, to));
        vertices = NewVertices();
        indices = NewIndices();
    }

    public void Draw()
    {
        var list = stage.Drawing;
        if (!list.Batches.IsEmpty)
        {
            Collect(list);
            Upload(list);
            still.Follow(list, stage.Window.Picture);
        }
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        if (list.Batches.IsEmpty)
            return;

        stretching.Begin(stage.Window.Picture, HasMasks(list));
        still.Show();
        Draw(list, still.Count, list.Indices.Length);
        stretching.End();
    }

    public void Dispose()
    {
        vertices.Dispose();
        indices.Dispose();
        stretching.Dispose();
        still.Dispose();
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
        device.SetVertexBuffer(vertices);
        device.Indices = indices;
        foreach (var call in calls)
        {
            var (first, end) = (Math.Max(call.FirstIndex, from), Math.Min(call.FirstIndex + call.IndexCount, to));
            if (first >= end)
                continue;
            device.ScissorRectangle = call.Clip;
            states.Use(list.Views[call.View], call.Stencil, call.Texture, call.Finish);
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
    void Collect(DrawList list)
    {
        Reserve(list);
        MemoryMarshal.Cast<Vertex, VertexPositionColorTexture>(list.Vertices).CopyTo(corners);
        calls.Clear();
        Texture2D? texture = null;
        foreach (ref readonly var batch in list.Batches)
        {
            var clip = Pixels(batch.Clip);
            if (clip.IsEmpty)
                continue;
            var spot = textures.Of(batch.Picture, texture, DensityOf(batch, list.Views[batch.View]));
            texture = spot.Texture;
            foreach (ref var corner in corners.AsSpan(batch.FirstVertex, batch.VertexCount))
                corner.TextureCoordinate = spot.Corner + corner.TextureCoordinate.ToNumerics() * spot.Size;

            var finish = spot.IsSolid ? FinishOf(batch, texture, list.Views[batch.View]) : Finish.Mixed;
            var call = new Call(texture, clip, batch.View, batch.Stencil, finish, batch.FirstIndex, batch.IndexCount);
            if (calls.Count > 0 && calls[^1] is var last && last.Joins(call))
                calls[^1] = last with { IndexCount = last.IndexCount + call.IndexCount };
            else
                calls.Add(call);
        }
    }

    /// <summary>Pixels of the picture per pixel of the screen, along the side where they are fewer: a card that turns over stays sharp.</summary>
    float DensityOf(in Batch batch, in View view)
    {
        if (batch.Picture is not { IsGone: false } picture)
            return 1;
        var (size, screen) = (new Vector2(picture.Width, picture.Height), stage.Window.Picture / 2);
        var (first, second, third) = (corners[batch.FirstVertex], corners[batch.FirstVertex + 1], corners[batch.FirstVertex + 2]);
        var middle = OnScreen(second, view);
        return Math.Min(Density(first, OnScreen(first, view)), Density(third, OnScreen(third, view)));

        float Density(in VertexPositionColorTexture corner, Vector2 place) =>
            ((corner.TextureCoordinate - second.TextureCoordinate).ToNumerics() * size).Length() / Math.Max(((place - middle) * screen).Length(), 1);
    }

    Finish FinishOf(in Batch batch, Texture2D texture, in View view)
    {
        var (size, screen) = (new Vector2(texture.Width, texture.Height), stage.Window.Picture / 2);
        var finish = Finish.Copied;
        Vector2? wholeShift = null;
        foreach (ref readonly var corner in corners.AsSpan(batch.FirstVertex, batch.VertexCount))
        {
            if (corner.Color.A < byte.MaxValue)
                return Finish.Mixed;
            // On the screen y runs up, in pictures down.
            var pixel = (OnScreen(corner, view) * new Vector2(1, -1) + Vector2.One) * screen;
            var shift = pixel - corner.TextureCoordinate.ToNumerics() * size;
            wholeShift ??= Vector2.Round(shift);
            if (Vector2.Distance(shift, wholeShift.Value) > 0.01f)
                finish = Finish.Covering;
        }
        return finish;
    }

    static Vector2 OnScreen(in VertexPositionColorTexture corner, in View view)
    {
        var point = Vector4.Transform(corner.Position.ToNumerics(), view.Matrix);
        return new Vector2(point.X, point.Y) / point.W;
    }

    /// <summary>The driver recreates the whole buffers every frame, so they must not stay as large as a long page has made them.</summary>
    void Reserve(DrawList list)
    {
        if (RoomFor(list.Vertices.Length, corners.Length, UsualCorners) is var room && room != corners.Length)
        {
            corners = new VertexPositionColorTexture[room];
            vertices.Dispose();
            vertices = NewVertices();
        }
        if (RoomFor(list.Indices.Length, triangles.Length, UsualTriangles) is var places && places != triangles.Length)
        {
            triangles = new int[places];
            indices.Dispose();
            indices = NewIndices();
        }
    }

    static int RoomFor(int needed, int room, int usual) => needed > room || needed < room / 8 ? Math.Max(usual, needed * 2) : room;

    void Upload(DrawList list)
    {
        list.Indices.CopyTo(triangles);
        vertices.SetData(corners, 0, list.Vertices.Length, SetDataOptions.Discard);
        indices.SetData(triangles, 0, list.Indices.Length, SetDataOptions.Discard);
    }

    /// <summary>Converts to the device's pixels, which count from the upper left corner.</summary>
    Rectangle Pixels(Rect clip)
    {
        var (min, max) = (stage.Window.ToPicture(clip.Min), stage.Window.ToPicture(clip.Max));
        var (left, right) = ((int)MathF.Round(min.X), (int)MathF.Round(max.X));
        var height = stage.Window.Picture.Y;
        var (top, bottom) = ((int)MathF.Round(height - max.Y), (int)MathF.Round(height - min.Y));
        return Rectangle.Intersect(new(left, top, right - left, bottom - top), new(0, 0, (int)stage.Window.Picture.X, (int)height));
    }

    DynamicVertexBuffer NewVertices() =>
        new(device, VertexPositionColorTexture.VertexDeclaration, corners.Length, BufferUsage.WriteOnly);

    DynamicIndexBuffer NewIndices() => new(device, IndexElementSize.ThirtyTwoBits, triangles.Length, BufferUsage.WriteOnly);

    readonly record struct Call(Texture2D Texture, Rectangle Clip, int View, Stencil Stencil, Finish Finish, int FirstIndex, int IndexCount)
    {
        /// <summary>A call that was skipped between the two, because nothing of it is visible, keeps them apart.</summary>
        public bool Joins(in Call next) =>
            Texture == next.Texture && View == next.View && Clip == next.Clip && Stencil == next.Stencil && Finish == next.Finish
            && FirstIndex + IndexCount == next.FirstIndex;
    }
}
