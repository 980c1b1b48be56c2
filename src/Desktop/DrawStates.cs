using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Sets the device up for a call: projection, depth, masks, texture.</summary>
sealed class DrawStates(GraphicsDevice device) : IDisposable
{
    static readonly BlendState NoColour = new() { ColorWriteChannels = ColorWriteChannels.None };

    readonly BasicEffect plain = new(device) { TextureEnabled = true, VertexColorEnabled = true };
    readonly AlphaTestEffect cutting = new(device) { AlphaFunction = CompareFunction.Greater };
    readonly Dictionary<(StencilUse, int, bool), DepthStencilState> depths = [];

    public void Use(View view, Stencil stencil, Texture2D texture, Finish finish)
    {
        device.SamplerStates[0] = finish == Finish.Copied ? SamplerState.PointClamp : SamplerState.LinearClamp;
        device.DepthStencilState = DepthOf(stencil, view.HasDepth);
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
        foreach (var depth in depths.Values)
            depth.Dispose();
    }

    DepthStencilState DepthOf(Stencil stencil, bool hasDepth)
    {
        var key = (stencil.Use, stencil.Level, hasDepth);
        if (!depths.TryGetValue(key, out var state))
            depths[key] = state = NewDepth(stencil, hasDepth);
        return state;
    }

    static DepthStencilState NewDepth(Stencil stencil, bool hasDepth) => new()
    {
        DepthBufferEnable = hasDepth,
        DepthBufferWriteEnable = hasDepth,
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
