using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Prepares the graphics device for a draw call: projection, masks, texture.</summary>
sealed class DrawStates(GraphicsDevice device) : IDisposable
{
    static readonly BlendState NoColour = new() { ColorWriteChannels = ColorWriteChannels.None };

    readonly BasicEffect plain = new(device) { TextureEnabled = true, VertexColorEnabled = true };
    readonly AlphaTestEffect cutting = new(device) { AlphaFunction = CompareFunction.Greater };
    readonly Dictionary<(StencilUse, int), DepthStencilState> masks = [];

    public void Use(View view, Stencil stencil, Texture2D texture, Finish finish)
    {
        device.SamplerStates[0] = finish == Finish.Copied ? SamplerState.PointClamp : SamplerState.LinearClamp;
        device.DepthStencilState = MaskOf(stencil);
        if (stencil.Use == StencilUse.Inside)
        {
            device.BlendState = finish == Finish.Mixed ? BlendState.AlphaBlend : BlendState.Opaque;
            (plain.Projection, plain.Texture) = (view.Matrix, texture);
            plain.CurrentTechnique.Passes[0].Apply();
        }
        else
        {
            device.BlendState = NoColour;
            (cutting.Projection, cutting.Texture) = (view.Matrix, texture);
            cutting.ReferenceAlpha = (int)(Math.Clamp(stencil.Threshold, 0, 1) * 255);
            cutting.CurrentTechnique.Passes[0].Apply();
        }
    }

    public void Dispose()
    {
        plain.Dispose();
        cutting.Dispose();
        foreach (var mask in masks.Values)
            mask.Dispose();
    }

    DepthStencilState MaskOf(Stencil stencil)
    {
        var key = (stencil.Use, stencil.Level);
        if (!masks.TryGetValue(key, out var state))
            masks[key] = state = NewMask(stencil);
        return state;
    }

    static DepthStencilState NewMask(Stencil stencil) => new()
    {
        DepthBufferEnable = false,
        StencilEnable = stencil.Use != StencilUse.Inside || stencil.Level > 0,
        StencilFunction = CompareFunction.Equal,
        ReferenceStencil = stencil.Level,
        StencilPass = stencil.Use switch
        {
            StencilUse.Open => StencilOperation.Increment,
            StencilUse.Close => StencilOperation.Decrement,
            _ => StencilOperation.Keep,
        },
    };
}
