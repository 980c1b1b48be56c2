using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>Stiff painted cards on a wooden table, and points gained or spent.</summary>
public static class CardSounds
{
    public static void Moved(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.16f, 1500, 5200, 1, 0.8f, 0.7f);
        sketch.Knock(0.13f, 2600, 0.05f, 0.5f);
    }

    public static void PutDown(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.11f, 3800, 1800, 0.8f, 0.9f, 0.5f);
        sketch.Knock(0.09f, 900, 0.05f, 0.9f);
        sketch.Knock(0.09f, 2700, 0.03f, 0.5f);
    }

    public static void Turned(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.12f, 900, 3800, 0.8f, 1, 0.6f, -0.2f);
        sketch.Knock(0.13f, 1500, 0.04f, 0.9f, 1, 0.1f);
    }

    public static void Played(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.14f, 700, 2800, 0.8f, 1, 0.8f);
        sketch.Play(new BigDrum { Volume = 0.8f }, new Note(0.13f, 0.2f, 0, 0.55f, Ornament.Stopped, 2));
        sketch.Knock(0.13f, 1700, 0.06f, 0.8f);
        sketch.Play(new Zither { Volume = 0.5f }, new Note(0.14f, 0.3f, 62, 0.5f), new Note(0.15f, 0.3f, 69, 0.5f));
    }

    /// <summary>Torn and burnt: paper first, embers after it.</summary>
    public static void Destroyed(SoundSketch sketch)
    {
        sketch.Patter(0, 0.24f, 60, 1400, 5500, 0.012f, 1.6f);
        sketch.Whoosh(0, 0.3f, 2800, 900, 0.9f, 0.8f, 0.15f);
        sketch.Patter(0.25f, 0.5f, 26, 1800, 4800, 0.01f, 0.7f);
    }

    public static void Shuffled(SoundSketch sketch)
    {
        for (var i = 0; i < 12; i++)
        {
            sketch.Knock(i * 0.035f, sketch.Dice.Between(1400, 2600), 0.03f, 0.4f + 0.04f * i, 1, sketch.Dice.Jitter(0.4f));
            sketch.Whoosh(i * 0.035f, 0.05f, 2500, 4000, 0.4f, 0.8f);
        }
        sketch.Knock(0.5f, 700, 0.06f, 1);
    }

    public static void PointsUp(SoundSketch sketch) => sketch.Play(new Bells(), new Note(0, 0.1f, 81, 0.4f), new Note(0.06f, 0.3f, 88, 0.45f));

    public static void PointsDown(SoundSketch sketch) => sketch.Play(new Bells(), new Note(0, 0.1f, 81, 0.4f), new Note(0.06f, 0.25f, 74, 0.35f));
}
