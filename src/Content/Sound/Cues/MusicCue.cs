using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Music;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Cues;

/// <summary>One piece, or several that follow one another.</summary>
public sealed class MusicCue(int number, string name, float volume, params Func<Piece>[] pieceFactories) : Cue(number, name, CueKind.Music, volume)
{
    public IReadOnlyList<Piece> Pieces => [.. pieceFactories.Select(create => create())];

    public override bool Loops => Pieces.All(piece => piece.Loops);

    protected override float TargetLoudness => -20;

    protected override float MeasureLoudness(Clip clip) => Loudness.Average(clip);

    protected override Clip CreateClip(int seed, int take) => Performance.Render(Pieces, seed);
}
