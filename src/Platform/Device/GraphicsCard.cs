namespace Morvesk.Platform;

/// <summary>The graphics card that draws the window, as it describes itself.</summary>
/// <param name="MaxTextureSize">Longest side in pixels.</param>
/// <param name="MaxRenderTargets">How many textures it can draw to at once.</param>
public sealed record GraphicsCard(string Name, string Vendor, int MaxTextureSize, int MaxRenderTargets, bool Supports3DTextures);
