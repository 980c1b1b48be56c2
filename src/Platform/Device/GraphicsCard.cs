namespace Morvesk.Platform;

/// <summary>What draws the window, as it tells of itself.</summary>
/// <param name="LargestTexture">Pixels of its longest side.</param>
/// <param name="RenderTargets">How many pictures it can paint at once.</param>
/// <param name="HasVolumes">Whether textures can have a depth.</param>
public sealed record GraphicsCard(string Name, string Vendor, int LargestTexture, int RenderTargets, bool HasVolumes);
