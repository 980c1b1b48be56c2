namespace Morvesk.Platform;

/// <summary>Neighbouring triangles that look alike. Their corners lie side by side too.</summary>
/// <param name="Picture">None for plain colour.</param>
/// <param name="Clip">On the canvas; nothing outside is drawn.</param>
/// <param name="View">Index in <see cref="DrawList.Views"/>.</param>
/// <param name="CanLag">See <see cref="Visual.CanLag"/>.</param>
public readonly record struct Batch(
    Picture? Picture, Rect Clip, int View, Stencil Stencil, bool CanLag, int FirstVertex, int VertexCount, int FirstIndex, int IndexCount)
{
    public bool Joins(in Batch next) =>
        Picture == next.Picture && View == next.View && Clip == next.Clip && Stencil == next.Stencil && CanLag == next.CanLag;
}
