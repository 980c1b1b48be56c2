namespace Morvesk.Platform;

/// <summary>Consecutive triangles with the same settings. Their vertices are consecutive too.</summary>
/// <param name="Picture">Null for plain colour.</param>
/// <param name="Clip">The part of the canvas outside which nothing is drawn.</param>
/// <param name="View">Index in <see cref="DrawList.Views"/>.</param>
/// <param name="CanLag">See <see cref="Visual.CanLag"/>.</param>
public readonly record struct Batch(
    Picture? Picture, Rect Clip, int View, Stencil Stencil, bool CanLag, int FirstVertex, int VertexCount, int FirstIndex, int IndexCount)
{
    public bool CanMergeWith(in Batch next) =>
        Picture == next.Picture && View == next.View && Clip == next.Clip && Stencil == next.Stencil && CanLag == next.CanLag;
}
