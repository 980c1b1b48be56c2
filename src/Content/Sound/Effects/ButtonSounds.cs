using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>The lacquered wood and brass of the menus.</summary>
public static class ButtonSounds
{
    public static void Tap(SoundSketch sketch) => sketch.Play(new Woodblock(), new Note(0, 0.05f, 0, 0.4f, Step: 3));

    public static void Confirm(SoundSketch sketch)
    {
        sketch.Play(new Woodblock { Volume = 0.6f }, new Note(0, 0.05f, 0, 0.5f, Step: 1));
        sketch.Play(new Dulcimer(), new Note(0.01f, 0.1f, 74, 0.5f), new Note(0.08f, 0.3f, 81, 0.6f));
    }

    /// <summary>For actions that can't be undone or start something big.</summary>
    public static void BigConfirm(SoundSketch sketch)
    {
        sketch.Play(new BigDrum { Volume = 0.8f }, new Note(0, 0.3f, 0, 0.6f));
        sketch.Play(new Gong(small: true) { Volume = 0.35f }, new Note(0.02f, 0.3f, 0, 0.5f));
        sketch.Play(new Dulcimer(), new Note(0.02f, 0.1f, 69, 0.6f), new Note(0.09f, 0.1f, 74, 0.6f), new Note(0.16f, 0.4f, 81, 0.7f));
    }

    public static void Back(SoundSketch sketch) => sketch.Play(new Dulcimer(), new Note(0, 0.08f, 76, 0.45f), new Note(0.07f, 0.2f, 69, 0.4f));

    public static void Open(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.22f, 500, 2600, 0.9f, peak: 0.15f);
        sketch.Play(new Woodblock { Volume = 0.7f }, new Note(0.17f, 0.05f, 0, 0.4f, Step: 5));
    }

    public static void Close(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.18f, 2400, 450, 0.9f, peak: 0.15f);
        sketch.Play(new Woodblock { Volume = 0.8f }, new Note(0.13f, 0.05f, 0, 0.45f, Step: 1));
    }

    /// <summary>Two dull knocks: not now.</summary>
    public static void Refuse(SoundSketch sketch)
    {
        sketch.Play(new BigDrum { Volume = 0.6f }, new Note(0, 0.1f, 0, 0.5f, Ornament.Stopped, 3), new Note(0.11f, 0.1f, 0, 0.42f, Ornament.Stopped, 3));
        // On small speakers, only the wood of a drum can be heard.
        sketch.Ring(0, 0, new Partial(330, 0.12f, 0.3f), new Partial(505, 0.08f, 0.2f));
        sketch.Ring(0.11f, 0, new Partial(300, 0.12f, 0.25f), new Partial(460, 0.08f, 0.17f));
    }

    public static void Page(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.2f, 1800, 4200, 0.9f, 0.9f, 0.15f, -0.3f);
        sketch.Whoosh(0.07f, 0.14f, 3800, 1500, 0.6f, 1.2f, 0.5f, 0.3f);
    }

    public static void Choose(SoundSketch sketch) => sketch.Play(new Woodblock(), new Note(0, 0.05f, 0, 0.35f, Step: 5), new Note(0.045f, 0.05f, 0, 0.28f, Step: 7));

    public static void ToggleOn(SoundSketch sketch) => sketch.Play(new Woodblock(), new Note(0, 0.05f, 0, 0.3f, Step: 2), new Note(0.06f, 0.05f, 0, 0.42f, Step: 7));

    public static void ToggleOff(SoundSketch sketch) => sketch.Play(new Woodblock(), new Note(0, 0.05f, 0, 0.42f, Step: 7), new Note(0.06f, 0.05f, 0, 0.3f, Step: 2));

    /// <summary>A notice unrolls: two soft bells.</summary>
    public static void Notice(SoundSketch sketch) => sketch.Play(new Bells(), new Note(0, 0.3f, 79, 0.45f), new Note(0.12f, 0.5f, 86, 0.35f));

    public static void Error(SoundSketch sketch) => sketch.Play(new Lute(), new Note(0, 0.12f, 57, 0.6f), new Note(0, 0.12f, 58, 0.5f), new Note(0.16f, 0.3f, 50, 0.6f));
}
