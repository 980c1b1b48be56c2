using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Morvesk.Platform;

/// <summary>
/// Finds how much of a picture, from the back, looks exactly as it did the last time: the ground on which everything else moves. Whoever
/// draws may keep that part.
/// </summary>
public sealed class Unchanged
{
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];
    readonly List<(Batch Batch, int Version, View View)> batches = [];

    /// <returns>The number of its first indices that draw what they drew before. Masks end it.</returns>
    public int Of(DrawList list)
    {
        var count = 0;
        for (var i = 0; i < list.Batches.Length && i < batches.Count; i++)
        {
            var same = CountSame(list, list.Batches[i], batches[i]);
            count += same;
            if (same < list.Batches[i].IndexCount)
                break;
        }
        Keep(list);
        return count;
    }

    int CountSame(DrawList list, in Batch batch, in (Batch Batch, int Version, View View) before)
    {
        var last = before.Batch;
        if ((batch.FirstVertex, batch.FirstIndex) != (last.FirstVertex, last.FirstIndex) || !batch.Joins(last) || batch.Stencil != default
            || (VersionOf(batch), list.Views[batch.View]) != (before.Version, before.View))
            return 0;

        var triangles = list.Indices.Slice(batch.FirstIndex, batch.IndexCount);
        var same = CountSame(triangles, CollectionsMarshal.AsSpan(indices).Slice(last.FirstIndex, last.IndexCount));
        var corners = CountSame(
            list.Vertices.Slice(batch.FirstVertex, batch.VertexCount), CollectionsMarshal.AsSpan(vertices).Slice(last.FirstVertex, last.VertexCount));
        if (corners < batch.VertexCount && triangles[..same].IndexOfAnyInRange(batch.FirstVertex + corners, int.MaxValue) is >= 0 and var firstNew)
            same = firstNew;
        return same - same % 3;
    }

    void Keep(DrawList list)
    {
        vertices.Clear();
        vertices.AddRange(list.Vertices);
        indices.Clear();
        indices.AddRange(list.Indices);
        batches.Clear();
        foreach (ref readonly var batch in list.Batches)
            batches.Add((batch, VersionOf(batch), list.Views[batch.View]));
    }

    static int VersionOf(in Batch batch) => batch.Picture is { IsGone: false } picture ? picture.Version : -1;

    static int CountSame<T>(ReadOnlySpan<T> one, ReadOnlySpan<T> other) where T : unmanaged =>
        MemoryMarshal.AsBytes(one).CommonPrefixLength(MemoryMarshal.AsBytes(other)) / Unsafe.SizeOf<T>();
}
