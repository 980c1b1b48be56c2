using System.Collections;
using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Music;

/// <summary>Some bars in which the same players play. Parts are added as pairs of player and written notes.</summary>
/// <param name="harmony">One root for each bar; it also says how many bars there are.</param>
/// <param name="slowdown">How much longer the last beat is than the others, reached over the last bar.</param>
public sealed class Section(string harmony, float slowdown = 0) : IEnumerable<(Instrument Player, string Text)>
{
    readonly List<(Instrument Player, string Text)> parts = [];

    public IReadOnlyList<Chord> Harmony { get; } = Chord.ParseAll(harmony);

    public float Slowdown => slowdown;

    public void Add(Instrument player, string text) => parts.Add((player, text));

    public IEnumerator<(Instrument Player, string Text)> GetEnumerator() => parts.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
