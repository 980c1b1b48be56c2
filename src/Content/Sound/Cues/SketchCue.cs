using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Effects;
using Morvesk.Content.Sound.Shaping;

namespace Morvesk.Content.Sound.Cues;

/// <summary>An effect or a call, drawn with a few strokes.</summary>
public sealed class SketchCue(int number, string name, CueKind kind, double seconds, float volume, Action<Sketch> draw) : Cue(number, name, kind, volume)
{
    protected override float Target => -14;

    protected override float Measure(Clip clip) => Loudness.Loudest(clip);

    protected override Clip Make(int seed, int take)
    {
        // Each take of a call is another puppet with its own pitch of voice.
        var shift = Kind == CueKind.Call && take > 0 ? new Dice(take).Between(-7, 6) : 0;
        var sketch = new Sketch(seconds, seed) { Shift = shift };
        draw(sketch);
        return sketch.Finish();
    }
}
