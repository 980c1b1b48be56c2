using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>Magic, fire, weather and falling units.</summary>
public static class FieldSounds
{
    public static void Heal(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.5f;
        sketch.Play(new Bells(), new Note(0, 0.2f, 74, 0.35f), new Note(0.1f, 0.2f, 78, 0.37f), new Note(0.2f, 0.2f, 81, 0.4f), new Note(0.3f, 0.5f, 86, 0.45f));
        sketch.Play(new MouthOrgan { Volume = 0.5f }, new Note(0, 0.7f, 74, 0.4f), new Note(0.1f, 0.6f, 81, 0.35f));
    }

    public static void Strengthen(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.4f, 300, 1800, 0.8f, 2, 0.8f);
        sketch.Play(new Lute(), new Note(0.05f, 0.1f, 62, 0.5f), new Note(0.14f, 0.1f, 69, 0.55f), new Note(0.23f, 0.35f, 74, 0.65f, Ornament.Roll));
    }

    public static void Weaken(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.45f, 1600, 250, 0.8f, 2, 0.2f);
        sketch.Play(new Fiddle { Volume = 0.8f }, new Note(0.02f, 0.16f, 70, 0.5f), new Note(0.18f, 0.3f, 63, 0.45f));
    }

    public static void Fire(SoundSketch sketch)
    {
        sketch.Whoosh(0, 1.1f, 260, 600, 2.2f, 0.6f, 0.18f);
        sketch.Whoosh(0.02f, 0.7f, 1500, 700, 0.9f, 0.6f, 0.15f);
        sketch.Patter(0.1f, 1, 55, 900, 5000, 0.012f, 1.2f);
    }

    public static void Thunder(SoundSketch sketch)
    {
        sketch.ReverbTime = 2;
        sketch.Patter(0, 0.09f, 30, 700, 5000, 0.03f, 2.5f);
        sketch.Knock(0.05f, 900, 0.35f, 2.5f, 0.5f);
        for (var roll = 0; roll < 6; roll++)
            sketch.Whoosh(0.08f + roll * 0.2f, 0.55f, sketch.Dice.Between(90, 170), 60, 7 - roll, 0.8f,
                sketch.Dice.Between(0.1f, 0.5f), sketch.Dice.Jitter(0.7f));
    }

    public static void Rain(SoundSketch sketch)
    {
        sketch.Whoosh(0, 1.5f, 2600, 3200, 0.4f, 0.5f, 0.4f);
        sketch.Patter(0, 1.3f, 130, 1200, 4500, 0.008f, 0.7f);
    }

    public static void Wind(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.9f, 380, 950, 1.2f, 4, 0.6f, -0.5f);
        sketch.Whoosh(0.35f, 1, 900, 420, 1.2f, 4, 0.4f, 0.5f);
    }

    public static void DuelGong(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.8f;
        sketch.Play(new Gong(), new Note(0, 2, 0, 0.9f));
        sketch.Play(new BigDrum { Volume = 0.8f }, new Note(0, 0.5f, 0, 0.8f));
    }

    /// <summary>A puppet drops: sticks on the boards, the leather after them.</summary>
    public static void UnitFalls(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.16f, 1400, 400, 0.8f, 1, 0.5f);
        sketch.Knock(0.14f, 210, 0.14f, 2.8f);
        sketch.Play(new Woodblock { Volume = 0.5f }, new Note(0.14f, 0.05f, 0, 0.5f, Step: 2), new Note(0.21f, 0.05f, 0, 0.35f, Step: 4), new Note(0.26f, 0.05f, 0, 0.22f, Step: 1));
        sketch.Patter(0.16f, 0.2f, 14, 700, 2500, 0.015f, 0.7f);
    }

    public static void LeaderFalls(SoundSketch sketch)
    {
        sketch.ReverbTime = 2;
        sketch.Whoosh(0, 0.3f, 1200, 250, 1, 1, 0.6f);
        sketch.Play(new BigDrum(), new Note(0.28f, 0.5f, 0, 0.95f), new Note(0.8f, 0.5f, 0, 0.6f), new Note(1.25f, 0.5f, 0, 0.4f));
        sketch.Play(new Gong { Volume = 0.7f }, new Note(0.28f, 1, 0, 0.75f));
        sketch.Play(new Fiddle { Volume = 0.5f }, new Note(0.5f, 0.4f, 76, 0.5f), new Note(0.9f, 0.4f, 72, 0.45f), new Note(1.3f, 0.9f, 69, 0.4f));
    }
}
