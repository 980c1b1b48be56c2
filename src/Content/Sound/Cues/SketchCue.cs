using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Effects;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Cues;

/// <summary>An effect or a call, drawn with a few strokes.</summary>
public sealed class SketchCue(int number, string name, CueKind kind, double seconds, float volume, Action<SoundSketch> draw) : Cue(number, name, kind, volume)
{
    protected override float TargetLoudness => -14;

    protected override float MeasureLoudness(Clip clip) => Loudness.Max(clip);

    protected override Clip CreateClip(int seed, int take)
    {
        // Each take of a call is another puppet with its own pitch of voice.
        var pitchShift = Kind == CueKind.Call && take > 0 ? new Dice(take).Between(-7, 6) : 0;
        var sketch = new SoundSketch(seconds, seed) { SemitoneShift = pitchShift };
        draw(sketch);
        return sketch.Finish();
    }
}
