using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Prepares the graphics device for a draw call: projection, masks, texture.</summary>
sealed class DrawStates(GraphicsDevice device) : IDisposable
{
    static readonly BlendState NoColour = new() { ColorWriteChannels = ColorWriteChannels.None };

    readonly BasicEffect plain = new(device) { TextureEnabled = true, VertexColorEnabled = true };
    readonly AlphaTestEffect alphaTest = new(device) { AlphaFunction = CompareFunction.Greater };
    readonly Dictionary<(StencilUse, int), DepthStencilState> stencilStates = [];

    public void Apply(View view, Stencil stencil, Texture2D texture, Finish finish)
    {
        device.SamplerStates[0] = finish == Finish.PixelPerfect ? SamplerState.PointClamp : SamplerState.LinearClamp;
        device.DepthStencilState = GetStencilState(stencil);
        if (stencil.Use == StencilUse.Inside)
        {
            device.BlendState = finish == Finish.Blended ? BlendState.AlphaBlend : BlendState.Opaque;
            (plain.Projection, plain.Texture) = (view.Matrix, texture);
            plain.CurrentTechnique.Passes[0].Apply();
        }
        else
        {
            device.BlendState = NoColour;
            (alphaTest.Projection, alphaTest.Texture) = (view.Matrix, texture);
            alphaTest.ReferenceAlpha = (int)(Math.Clamp(stencil.Threshold, 0, 1) * 255);
            alphaTest.CurrentTechnique.Passes[0].Apply();
        }
    }

    public void Dispose()
    {
        plain.Dispose();
        alphaTest.Dispose();
        foreach (var state in stencilStates.Values)
            state.Dispose();
    }

    DepthStencilState GetStencilState(Stencil stencil)
    {
        var key = (stencil.Use, stencil.Level);
        if (!stencilStates.TryGetValue(key, out var state))
            stencilStates[key] = state = CreateStencilState(stencil);
        return state;
    }

    static DepthStencilState CreateStencilState(Stencil stencil) => new()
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
