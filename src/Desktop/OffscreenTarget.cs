using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>
/// Draws into a separate picture and stretches it over the window, where the window itself won't do: for a lower resolution, or for
/// masks, for which the window has no memory.
/// </summary>
sealed class OffscreenTarget(GraphicsDevice device) : IDisposable
{
    readonly SpriteBatch sprites = new(device);
    RenderTarget2D? picture;

    /// <param name="size">Pixels of the picture.</param>
    /// <param name="hasMasks">Whether there are masks in it.</param>
    public void BeginIfNeeded(Vector2 size, bool hasMasks)
    {
        var (width, height) = ((int)size.X, (int)size.Y);
        var window = device.PresentationParameters;
        var isDirect = !hasMasks && width == window.BackBufferWidth && height == window.BackBufferHeight;
        if (picture is not null && (isDirect || picture.Width != width || picture.Height != height))
        {
            picture.Dispose();
            picture = null;
        }
        if (isDirect)
            return;

        picture ??= TextureFactory.MakeTarget(device, width, height, DepthFormat.Depth24Stencil8);
        device.SetRenderTarget(picture);
        device.Clear(Microsoft.Xna.Framework.Color.Black);
    }

    public void EndAndShow()
    {
        if (picture is null)
            return;
        device.SetRenderTarget(null);
        sprites.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.LinearClamp);
        sprites.Draw(picture, device.Viewport.Bounds, Microsoft.Xna.Framework.Color.White);
        sprites.End();
    }

    public void Dispose()
    {
        picture?.Dispose();
        sprites.Dispose();
    }
}
