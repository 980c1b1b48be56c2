using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>The shouts of the puppets.</summary>
public static class Shouts
{
    public static void Greeting(SoundSketch sketch) => sketch.Play(new PuppetVoice { PitchRise = 3, PitchFall = 1 }, new Note(0, 0.16f, 60, 0.5f, Step: 22), new Note(0.19f, 0.32f, 63, 0.6f, Step: 14));

    public static void Thanks(SoundSketch sketch) => sketch.Play(new PuppetVoice { PitchFall = 3 }, new Note(0, 0.15f, 62, 0.5f, Step: 43), new Note(0.18f, 0.14f, 60, 0.45f, Step: 11), new Note(0.35f, 0.3f, 58, 0.5f, Step: 45));

    /// <summary>A dry laugh.</summary>
    public static void Taunt(SoundSketch sketch) =>
        sketch.Play(new PuppetVoice { PitchRise = 1, PitchFall = 2 }, [.. Enumerable.Range(0, 5).Select(i => new Note(i * 0.14f, 0.11f, 65 - i * 1.2f, 0.6f - i * 0.05f, Step: 11))]);

    public static void Surprise(SoundSketch sketch) => sketch.Play(new PuppetVoice { PitchRise = 6, PitchFall = -2 }, new Note(0, 0.42f, 60, 0.6f, Step: 42));

    public static void Worry(SoundSketch sketch) => sketch.Play(new PuppetVoice { PitchRise = 1, PitchFall = 5 }, new Note(0, 0.25f, 59, 0.45f, Step: 55), new Note(0.28f, 0.5f, 60, 0.45f, Step: 15));

    public static void Praise(SoundSketch sketch) => sketch.Play(new PuppetVoice { PitchRise = 4, PitchFall = 3 }, new Note(0, 0.5f, 58, 0.65f, Step: 14));

    /// <summary>The leader's order to strike.</summary>
    public static void Attack(SoundSketch sketch) => sketch.Play(new PuppetVoice { PitchRise = 3, PitchFall = 5 }, new Note(0, 0.12f, 55, 0.7f, Step: 55), new Note(0.12f, 0.4f, 62, 0.9f, Step: 11));

    public static void Defeat(SoundSketch sketch) => sketch.Play(new PuppetVoice { PitchRise = 0, PitchFall = 7 }, new Note(0, 0.7f, 60, 0.5f, Step: 15));

    /// <summary>A whole camp answers.</summary>
    public static void Cheer(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.5f;
        for (var voice = 0; voice < 14; voice++)
        {
            var at = 0.03f + sketch.Dice.Next() * 0.06f;
            var pitch = sketch.Dice.Between(48, 60);
            sketch.Play(new PuppetVoice { PitchRise = 2, PitchFall = 3, Pan = sketch.Dice.Jitter(0.9f) }, new Note(at, 0.3f, pitch, 0.5f, Step: 42), new Note(at + 0.42f, 0.45f, pitch + 2, 0.6f, Step: 11));
        }
    }
}
