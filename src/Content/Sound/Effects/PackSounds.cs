using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>Seals, stamps and the opening of a card pack, step by step.</summary>
public static class PackSounds
{
    public static void Stamp(SoundSketch sketch)
    {
        sketch.Knock(0, 240, 0.09f, 2.8f, 1.2f);
        sketch.Knock(0, 1200, 0.03f, 1);
        sketch.Ring(0, 0, new Partial(480, 0.08f, 0.3f));
    }

    /// <summary>Warm wax gives way and cracks.</summary>
    public static void SealBreaks(SoundSketch sketch)
    {
        sketch.Knock(0, 2100, 0.025f, 1.8f);
        sketch.Knock(0.03f, 900, 0.05f, 1.3f);
        sketch.Patter(0.03f, 0.16f, 14, 1500, 4800, 0.009f, 1.1f);
    }

    public static void PackTaken(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.25f, 700, 2200, 0.8f, 0.8f, 0.5f);
        sketch.Play(new Zither { Volume = 0.7f }, new Note(0.16f, 0.4f, 62, 0.45f), new Note(0.2f, 0.4f, 69, 0.45f));
    }

    public static void PackTorn(SoundSketch sketch)
    {
        sketch.Patter(0, 0.36f, 90, 1800, 6500, 0.011f, 1.5f);
        sketch.Whoosh(0, 0.4f, 1500, 4800, 1.1f, 0.7f, 0.75f);
    }

    public static void PackShine(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.6f;
        sketch.Whoosh(0, 0.6f, 500, 3000, 0.7f, 2, 0.85f);
        sketch.Play(new Dulcimer(), [.. new float[] { 69, 74, 76, 81, 86, 88 }.Select((pitch, i) => new Note(0.1f + i * 0.075f, 0.2f, pitch, 0.35f + i * 0.05f))]);
    }

    public static void CommonCard(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.12f, 900, 3600, 0.8f, 1, 0.6f);
        sketch.Play(new Dulcimer { Volume = 0.7f }, new Note(0.1f, 0.3f, 74, 0.45f));
    }

    public static void RareCard(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.4f;
        sketch.Whoosh(0, 0.14f, 900, 3600, 0.8f, 1, 0.6f);
        sketch.Play(new Dulcimer(), new Note(0.1f, 0.15f, 74, 0.5f), new Note(0.18f, 0.15f, 78, 0.5f), new Note(0.26f, 0.5f, 81, 0.55f));
        sketch.Play(new Bells { Volume = 0.6f }, new Note(0.27f, 0.7f, 86, 0.5f));
    }

    public static void EpicCard(SoundSketch sketch)
    {
        sketch.ReverbTime = 2;
        sketch.Play(new SmallDrum { Volume = 0.5f }, new Note(0, 0.45f, 0, 0.6f, Ornament.Roll));
        sketch.Play(new Gong { Volume = 0.5f }, new Note(0.5f, 1.5f, 0, 0.7f));
        sketch.Play(new Cymbals { Volume = 0.5f }, new Note(0.5f, 0.5f, 0, 0.6f));
        sketch.Play(new Zither { Pan = -0.3f }, [.. new float[] { 57, 62, 64, 66, 69, 71, 74, 76, 78, 81, 83, 86 }.Select((pitch, i) => new Note(0.5f + i * 0.045f, 0.4f, pitch, 0.45f + i * 0.02f))]);
        sketch.Play(new Flute { Volume = 0.7f, Pan = 0.3f }, new Note(0.55f, 0.25f, 81, 0.5f), new Note(0.8f, 0.12f, 83, 0.55f), new Note(0.92f, 1.2f, 86, 0.6f));
    }
}
