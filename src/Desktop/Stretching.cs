using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>Draws a picture with fewer pixels than the window and stretches it over it.</summary>
sealed class Stretching(GraphicsDevice device) : IDisposable
{
    readonly SpriteBatch sprites = new(device);
    RenderTarget2D? picture;

    /// <param name="size">Pixels of the picture. In the window's own size it is drawn there directly.</param>
    public void Begin(Vector2 size)
    {
        var (width, height) = ((int)size.X, (int)size.Y);
        if (picture is not null && (picture.Width != width || picture.Height != height))
        {
            picture.Dispose();
            picture = null;
        }
        var window = device.PresentationParameters;
        if (width == window.BackBufferWidth && height == window.BackBufferHeight)
            return;

        picture ??= new(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        device.SetRenderTarget(picture);
        device.Clear(Microsoft.Xna.Framework.Color.Black);
    }

    public void End()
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
