using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>Coins, counts and gifts.</summary>
public static class RewardSounds
{
    /// <summary>One bead of the abacus.</summary>
    public static void Count(SoundSketch sketch) => sketch.Play(new Woodblock(), new Note(0, 0.03f, 0, 0.35f, Step: 7));

    /// <summary>The abacus at work: beads ever quicker, then slowing.</summary>
    public static void CountRun(SoundSketch sketch)
    {
        for (var at = 0f; at < 1.9f; at += 0.05f + 0.05f * MathF.Pow(MathF.Abs(at - 1) / 0.95f, 2))
            sketch.Play(new Woodblock { Pan = sketch.Dice.Jitter(0.3f) }, new Note(at, 0.03f, 0, sketch.Dice.Between(0.24f, 0.36f), Step: sketch.Dice.Next() < 0.5f ? 6 : 7));
    }

    /// <summary>Drum, gong and the whole camp.</summary>
    public static void BattleWon(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.5f;
        sketch.Play(new BigDrum(), new Note(0, 0.2f, 0, 0.7f), new Note(0.2f, 0.2f, 0, 0.75f), new Note(0.4f, 0.8f, 0, 0.95f));
        sketch.Play(new Gong(small: true) { Volume = 0.4f }, new Note(0.4f, 0.8f, 0, 0.7f));
        sketch.Play(new Flute { Volume = 0.8f }, new Note(0.02f, 0.17f, 74, 0.6f), new Note(0.2f, 0.17f, 78, 0.65f), new Note(0.4f, 1.5f, 81, 0.75f));
        sketch.Play(new Dulcimer { Volume = 0.7f }, new Note(0.4f, 0.9f, 62, 0.7f, Ornament.Roll), new Note(0.4f, 0.9f, 69, 0.7f, Ornament.Roll));
        for (var voice = 0; voice < 9; voice++)
            sketch.Play(new PuppetVoice { PitchRise = 2, PitchFall = 3, Pan = sketch.Dice.Jitter(0.9f), Volume = 0.5f },
                new Note(0.9f + sketch.Dice.Next() * 0.06f, 0.5f, sketch.Dice.Between(50, 61), 0.5f, Step: 11));
    }

    /// <summary>The lamp goes out: one gong, and a string that sinks.</summary>
    public static void BattleLost(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.8f;
        sketch.Play(new Gong { Volume = 0.7f }, new Note(0, 2, 0, 0.5f));
        sketch.Play(new BigDrum { Volume = 0.8f }, new Note(0, 0.5f, 0, 0.6f), new Note(0.7f, 0.5f, 0, 0.4f));
        sketch.Play(new Fiddle { Volume = 0.7f }, new Note(0.1f, 0.5f, 69, 0.5f), new Note(0.6f, 0.5f, 66, 0.45f), new Note(1.1f, 1.2f, 62, 0.4f));
    }

    public static void Success(SoundSketch sketch)
    {
        sketch.Play(new Woodblock { Volume = 0.7f }, new Note(0, 0.03f, 0, 0.45f, Step: 7));
        sketch.Play(new Dulcimer(), new Note(0.02f, 0.3f, 86, 0.5f));
    }

    public static void Coin(SoundSketch sketch)
    {
        Clink(sketch, 0, 0.8f, -0.1f);
        Clink(sketch, 0.06f, 1, 0.1f);
    }

    public static void Coins(SoundSketch sketch)
    {
        for (var i = 0; i < 9; i++)
            Clink(sketch, i * 0.055f + sketch.Dice.Next() * 0.03f, sketch.Dice.Between(0.4f, 1), sketch.Dice.Jitter(0.6f));
    }

    public static void Reward(SoundSketch sketch)
    {
        sketch.Play(new Zither(), [.. new float[] { 62, 64, 66, 69, 71, 74, 76, 78, 81 }.Select((pitch, i) => new Note(i * 0.045f, 0.1f, pitch, 0.3f + i * 0.035f))]);
        sketch.Play(new Bells { Volume = 0.7f }, new Note(0.42f, 0.6f, 86, 0.5f));
        sketch.Play(new Gong(small: true) { Volume = 0.15f }, new Note(0.42f, 0.3f, 0, 0.4f));
    }

    public static void Unlock(SoundSketch sketch)
    {
        sketch.Play(new Flute { Volume = 0.8f }, new Note(0.05f, 0.11f, 74, 0.5f), new Note(0.16f, 0.11f, 78, 0.55f), new Note(0.27f, 0.11f, 81, 0.6f), new Note(0.38f, 0.7f, 86, 0.65f));
        sketch.Play(new Dulcimer { Volume = 0.7f }, new Note(0.05f, 0.1f, 62, 0.5f), new Note(0.38f, 0.5f, 69, 0.6f), new Note(0.38f, 0.5f, 74, 0.6f));
        sketch.Play(new Cymbals { Volume = 0.3f }, new Note(0.38f, 0.3f, 0, 0.4f));
    }

    static void Clink(SoundSketch sketch, float at, float level, float pan)
    {
        var frequency = sketch.Dice.Between(3300, 4300);
        sketch.Ring(at, pan, new(frequency, 0.3f, level * 0.3f), new(frequency * 1.48f, 0.22f, level * 0.25f), new(frequency * 2.13f, 0.14f, level * 0.2f), new(frequency * 2.74f, 0.08f, level * 0.15f));
    }
}
