using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>Sounds for turns and their time limit.</summary>
public static class TurnSounds
{
    public static void Start(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.2f;
        sketch.Play(new BigDrum(), new Note(0, 0.2f, 0, 0.5f), new Note(0.16f, 0.6f, 0, 0.75f));
        sketch.Play(new Gong(small: true) { Volume = 0.4f }, new Note(0.16f, 0.5f, 0, 0.55f));
        sketch.Play(new Flute { Volume = 0.5f }, new Note(0.18f, 0.12f, 74, 0.5f), new Note(0.3f, 0.45f, 81, 0.5f));
    }

    public static void Enemy(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.2f;
        sketch.Play(new BigDrum { Volume = 0.8f }, new Note(0, 0.4f, 0, 0.55f, Step: 3));
        sketch.Play(new Lute { Volume = 0.8f }, new Note(0.05f, 0.12f, 62, 0.5f), new Note(0.19f, 0.5f, 57, 0.5f));
    }

    public static void End(SoundSketch sketch) =>
        sketch.Play(new Woodblock(), new Note(0, 0.1f, 0, 0.55f, Step: 1), new Note(0.1f, 0.1f, 0, 0.45f, Step: 1), new Note(0.26f, 0.1f, 0, 0.65f, Step: 4));

    public static void DrumBeat(SoundSketch sketch)
    {
        sketch.Play(new Woodblock(), new Note(0, 0.05f, 0, 0.6f, Step: 6));
        sketch.Play(new BigDrum { Volume = 0.6f }, new Note(0, 0.2f, 0, 0.45f, Ornament.Stopped));
    }

    public static void TimeOut(SoundSketch sketch) => sketch.Play(new Gong(small: true), new Note(0, 0.1f, 0, 0.5f, Ornament.Stopped), new Note(0.12f, 0.1f, 0, 0.5f, Ornament.Stopped), new Note(0.24f, 0.6f, 0, 0.65f));
}
