using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>
/// Keeps the ground of the picture, which rarely changes, as one picture of its own. Without a graphics card that saves a quarter of what
/// a battle costs.
/// </summary>
sealed class StillPart(GraphicsDevice device) : IDisposable
{
    /// <summary>Frames in which nothing may have changed before it is worth painting.</summary>
    const int Patience = 10;

    /// <summary>A single picture is drawn as quickly as the kept one.</summary>
    const int FewIndices = 12;

    readonly Unchanged unchanged = new();
    readonly SpriteBatch sprites = new(device);
    RenderTarget2D? picture;
    int frames, least = int.MaxValue;

    /// <summary>How many indices of the list it stands for.</summary>
    public int Count { get; private set; }

    /// <summary>Looks what is still as it was.</summary>
    /// <param name="size">Pixels of the whole picture.</param>
    /// <returns>Whether it wants to be painted anew: draw its part of the list, then <see cref="End"/>.</returns>
    public bool Begin(DrawList list, Vector2 size)
    {
        var (width, height) = ((int)size.X, (int)size.Y);
        var same = unchanged.Of(list);
        if (picture is not null && (picture.Width != width || picture.Height != height))
        {
            picture.Dispose();
            picture = null;
            Count = 0;
        }
        if (same < Count)
            Count = 0;
        least = Math.Min(least, same);
        if (++frames < Patience)
            return false;
        var isWorthIt = least > Count + FewIndices;
        if (isWorthIt)
        {
            Count = least;
            picture ??= WindowTexture.MakeTarget(device, width, height);
            device.SetRenderTarget(picture);
            device.Clear(Microsoft.Xna.Framework.Color.Black);
        }
        (frames, least) = (0, int.MaxValue);
        return isWorthIt;
    }

    public void End() => device.SetRenderTarget(null);

    public void Show()
    {
        if (Count == 0)
            return;
        sprites.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.PointClamp);
        sprites.Draw(picture, Vector2.Zero, Microsoft.Xna.Framework.Color.White);
        sprites.End();
    }

    public void Dispose()
    {
        picture?.Dispose();
        sprites.Dispose();
    }
}
