using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>Feet, hooves and drawn-up ranks.</summary>
public static class MarchSounds
{
    public static void March(SoundSketch sketch)
    {
        for (var step = 0; step < 4; step++)
        {
            var at = step * 0.2f;
            sketch.Knock(at, 170, 0.09f, 2.4f, 1, step % 2 == 0 ? -0.2f : 0.2f);
            sketch.Patter(at, 0.05f, 7, 900, 3200, 0.012f, 0.5f);
            sketch.Clang(at + 0.02f, 2900, 0.05f, 0.05f);
        }
    }

    public static void Gallop(SoundSketch sketch)
    {
        for (var stride = 0; stride < 3; stride++)
            foreach (var (beat, weight) in ((float, float)[])[(0, 0.7f), (0.075f, 0.8f), (0.15f, 1)])
            {
                var at = stride * 0.3f + beat + sketch.Dice.Next() * 0.012f;
                var pan = -0.5f + at;
                sketch.Knock(at, 260 + 60 * weight, 0.07f, 2 * weight, 1.5f, pan);
                sketch.Knock(at, 1100, 0.025f, 0.7f * weight, 1.5f, pan);
            }
    }

    /// <summary>Ranks fall into place: a roll, then spear butts on the ground.</summary>
    public static void Formation(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.1f;
        sketch.Play(new SmallDrum { Volume = 0.6f }, new Note(0, 0.5f, 0, 0.6f, Ornament.Roll));
        sketch.Play(new BigDrum(), new Note(0.52f, 0.5f, 0, 0.85f));
        sketch.Patter(0.5f, 0.05f, 12, 300, 1500, 0.04f, 1.2f);
        sketch.Play(new Cymbals { Volume = 0.5f }, new Note(0.52f, 0.3f, 0, 0.55f));
    }

    public static void FormationReady(SoundSketch sketch) =>
        sketch.Play(new Dulcimer(), new Note(0, 0.1f, 69, 0.5f), new Note(0.06f, 0.1f, 74, 0.5f), new Note(0.12f, 0.1f, 76, 0.55f), new Note(0.18f, 0.4f, 81, 0.6f));

    /// <summary>Silence broken from all sides.</summary>
    public static void Ambush(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.3f, 300, 3500, 1, 0.8f, 0.92f);
        sketch.Play(new Cymbals(), new Note(0.28f, 0.2f, 0, 0.75f));
        sketch.Play(new SmallDrum(), new Note(0.28f, 0.1f, 0, 0.8f), new Note(0.37f, 0.1f, 0, 0.7f), new Note(0.46f, 0.1f, 0, 0.85f));
        sketch.Play(new BigDrum(), new Note(0.28f, 0.4f, 0, 0.8f));
    }

    public static void Summon(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.35f, 250, 1400, 1, 1, 0.9f);
        sketch.Play(new BigDrum(), new Note(0.33f, 0.4f, 0, 0.7f));
        sketch.Play(new Zither { Volume = 0.5f }, new Note(0.34f, 0.3f, 57, 0.6f), new Note(0.36f, 0.3f, 64, 0.6f), new Note(0.38f, 0.4f, 69, 0.6f));
    }
}
