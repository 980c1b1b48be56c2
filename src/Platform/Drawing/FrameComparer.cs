using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Morvesk.Platform;

/// <summary>
/// Finds how much of a frame, from the back, looks the same as last time: the background on which everything else moves. The window
/// can keep that part instead of drawing it again.
/// </summary>
public sealed class FrameComparer
{
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];
    readonly List<(Batch Batch, int Version, View View)> batches = [];

    /// <param name="tolerance">How far the vertices of visuals that can lag may have moved on the canvas.</param>
    /// <returns>The number of leading indices that draw the same as before, counted up to the first mask.</returns>
    public int CountLeadingUnchangedIndices(DrawList list, float tolerance = 0)
    {
        var count = 0;
        for (var i = 0; i < list.Batches.Length && i < batches.Count; i++)
        {
            var same = CountSame(list, list.Batches[i], batches[i], tolerance);
            count += same;
            if (same < list.Batches[i].IndexCount)
                break;
        }
        return count;
    }

    /// <summary>Keeps this frame for the next comparison.</summary>
    public void Keep(DrawList list)
    {
        vertices.Clear();
        vertices.AddRange(list.Vertices);
        indices.Clear();
        indices.AddRange(list.Indices);
        batches.Clear();
        foreach (ref readonly var batch in list.Batches)
            batches.Add((batch, GetVersion(batch), list.Views[batch.View]));
    }

    int CountSame(DrawList list, in Batch batch, in (Batch Batch, int Version, View View) before, float tolerance)
    {
        var last = before.Batch;
        if ((batch.FirstVertex, batch.FirstIndex) != (last.FirstVertex, last.FirstIndex) || !batch.CanMergeWith(last) || batch.Stencil != default
            || (GetVersion(batch), list.Views[batch.View]) != (before.Version, before.View))
            return 0;

        var triangles = list.Indices.Slice(batch.FirstIndex, batch.IndexCount);
        var same = CountSame(triangles, CollectionsMarshal.AsSpan(indices).Slice(last.FirstIndex, last.IndexCount));
        var now = list.Vertices.Slice(batch.FirstVertex, batch.VertexCount);
        var previous = CollectionsMarshal.AsSpan(vertices).Slice(last.FirstVertex, last.VertexCount);
        var sameVertices = CountSame(now, previous);
        if (tolerance > 0 && batch is { CanLag: true, View: 0 })
            sameVertices += CountNear(now[sameVertices..], previous[sameVertices..], tolerance);
        if (sameVertices < batch.VertexCount && triangles[..same].IndexOfAnyInRange(batch.FirstVertex + sameVertices, int.MaxValue) is >= 0 and var firstNew)
            same = firstNew;
        return same - same % 3;
    }

    static int CountNear(ReadOnlySpan<Vertex> current, ReadOnlySpan<Vertex> previous, float tolerance)
    {
        var count = 0;
        while (count < current.Length && count < previous.Length && IsNear(current[count], previous[count], tolerance))
            count++;
        return count;
    }

    static bool IsNear(in Vertex now, in Vertex previous, float tolerance) =>
        (now.Color, now.Texture) == (previous.Color, previous.Texture) && Vector3.DistanceSquared(now.Position, previous.Position) <= tolerance * tolerance;

    static int GetVersion(in Batch batch) => batch.Picture is { IsGone: false } picture ? picture.Version : -1;

    static int CountSame<T>(ReadOnlySpan<T> one, ReadOnlySpan<T> other) where T : unmanaged =>
        MemoryMarshal.AsBytes(one).CommonPrefixLength(MemoryMarshal.AsBytes(other)) / Unsafe.SizeOf<T>();
}
