using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>A cached picture of what the first part of a draw list draws, for as long as that part stays the same.</summary>
/// <param name="draw">Draws the list from one index to another.</param>
sealed class CachedPicture(GraphicsDevice device, Action<int, int> draw) : IDisposable
{
    readonly SpriteBatch sprites = new(device);
    RenderTarget2D? picture;

    /// <summary>How many indices of the list the picture replaces.</summary>
    public int Count { get; private set; }

    /// <summary>Stops using the picture if it is out of date.</summary>
    /// <param name="size">Pixels of the whole picture.</param>
    /// <param name="unchangedIndices">How many indices, from the start of the list, still draw the same.</param>
    public void InvalidateIfStale(Vector2 size, int unchangedIndices)
    {
        if (unchangedIndices < Count)
            Count = 0;
        if (picture is not null && (picture.Width, picture.Height) != ((int)size.X, (int)size.Y))
            Release();
    }

    /// <summary>Frees its memory.</summary>
    public void Release()
    {
        picture?.Dispose();
        (picture, Count) = (null, 0);
    }

    /// <param name="below">An up-to-date picture of the beginning, to start from.</param>
    public void Paint(Vector2 size, int indexCount, CachedPicture? below = null)
    {
        picture ??= TextureFactory.MakeTarget(device, (int)size.X, (int)size.Y);
        device.SetRenderTarget(picture);
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        below?.Draw();
        draw(below?.Count ?? 0, indexCount);
        device.SetRenderTarget(null);
        Count = indexCount;
    }

    public void Draw()
    {
        if (Count == 0)
            return;
        sprites.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.PointClamp);
        sprites.Draw(picture, Vector2.Zero, Microsoft.Xna.Framework.Color.White);
        sprites.End();
        // Without a graphics card an area is filled the quick way only if nothing drawn there in the same batch is rotated. Figures are.
        OpenGl.Flush();
    }

    public void Dispose()
    {
        picture?.Dispose();
        sprites.Dispose();
    }
}
