using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Music;
using Morvesk.Content.Sound.Shaping;

namespace Morvesk.Content.Sound.Cues;

/// <summary>One piece, or several that follow one another.</summary>
public sealed class MusicCue(int number, string name, float volume, params Func<Piece>[] compose) : Cue(number, name, CueKind.Music, volume)
{
    public IReadOnlyList<Piece> Pieces => [.. compose.Select(piece => piece())];

    public override bool Loops => Pieces.All(piece => piece.Loops);

    protected override float Target => -20;

    protected override float Measure(Clip clip) => Loudness.Average(clip);

    protected override Clip Make(int seed, int take) => Performance.Play(Pieces, seed);
}
