namespace Morvesk.Platform;

/// <summary>The graphics card that draws the window, as it describes itself.</summary>
/// <param name="LargestTexture">Longest side in pixels.</param>
/// <param name="RenderTargets">How many textures it can draw to at once.</param>
/// <param name="HasVolumes">Whether it supports 3D textures.</param>
public sealed record GraphicsCard(string Name, string Vendor, int LargestTexture, int RenderTargets, bool HasVolumes);
