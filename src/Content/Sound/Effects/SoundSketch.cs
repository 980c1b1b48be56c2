using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Effects;

/// <summary>A sheet on which an effect is drawn: instruments, rushes of air, knocks and ringing things, each at its time.</summary>
public sealed class SoundSketch(double seconds, int seed)
{
    readonly Stage stage = new(seconds);
    readonly float[] line = new float[Tuning.ToSamples(seconds)];

    public Dice Dice { get; } = new(seed);

    /// <summary>Length of the echo in seconds.</summary>
    public float ReverbTime { get; set; } = 0.7f;

    /// <summary>Semitones by which all notes are raised.</summary>
    public float SemitoneShift { get; init; }

    public void Play(Instrument player, params Note[] notes) =>
        stage.Add(player, SemitoneShift == 0 ? notes : [.. notes.Select(note => note with { Pitch = note.Pitch + SemitoneShift })], Dice);

    /// <summary>Air that swells and sinks while its colour moves: a blade, a sleeve, a sheet of paper, wind.</summary>
    /// <param name="peak">When it is loudest, as a share of its length.</param>
    public void Whoosh(float at, float length, float startFrequency, float endFrequency, float level, float q = 1.5f, float peak = 0.4f, float pan = 0)
    {
        var sound = ClearLine(at);
        var band = Filter.BandPass(startFrequency, q);
        // Cloth, paper and leather do not hiss.
        var lowPass = Filter.LowPass(6000);
        var count = Math.Min(sound.Length, Tuning.ToSamples(length));
        for (var i = 0; i < count; i++)
        {
            var part = i / (float)count;
            if (i % 32 == 0)
                band.Retune(Filter.BandPass(startFrequency * MathF.Pow(endFrequency / startFrequency, part), q));
            var envelope = part < peak ? part / peak : (1 - part) / (1 - peak);
            sound[i] = lowPass.Next(band.Next(Dice.Noise())) * envelope * envelope * level;
        }
        AddToStage(pan, 0.25f);
    }

    public void Knock(float at, float frequency, float length, float level, float q = 1, float pan = 0)
    {
        Burst.Add(ClearLine(at), Filter.BandPass(frequency, q), length, level, Dice);
        AddToStage(pan, 0.25f);
    }

    /// <summary>Many small knocks at random: embers, gravel, splinters, a crowd of feet.</summary>
    public void Patter(float at, float length, int count, float minFrequency, float maxFrequency, float grainLength, float level)
    {
        ClearLine(0);
        for (var i = 0; i < count; i++)
        {
            var time = Tuning.ToSamples(at + length * Dice.Next());
            if (time < line.Length)
                Burst.Add(line.AsSpan(time), Filter.BandPass(Dice.Between(minFrequency, maxFrequency), 2), grainLength * Dice.Between(0.5f, 1.5f), level * Dice.Between(0.2f, 1), Dice);
        }
        AddToStage(0, 0.25f);
    }

    public void Ring(float at, float pan, params ReadOnlySpan<Partial> partials)
    {
        var sound = ClearLine(at);
        foreach (var partial in partials)
            partial.AddTo(sound);
        AddToStage(pan, 0.35f);
    }

    /// <summary>Struck iron or steel, with inharmonic tones.</summary>
    public void Clang(float at, float frequency, float length, float level, float pan = 0)
    {
        ReadOnlySpan<float> ratios = [1, 1.53f, 2.31f, 2.89f, 3.74f, 4.6f, 5.43f, 6.7f];
        var sound = ClearLine(at);
        for (var i = 0; i < ratios.Length; i++)
            new Partial(frequency * ratios[i] * (1 + Dice.Jitter(0.02f)), length / (1 + i * 0.22f), level * (i == 0 ? 0.5f : 1) / (1 + i * 0.35f)).AddTo(sound);
        AddToStage(pan, 0.3f);
    }

    public Clip Finish()
    {
        var clip = stage.Render(new Reverb(ReverbTime));
        // Whatever still rings is faded to silence, or the end would click.
        var fade = Math.Min(clip.Length / 3, Tuning.ToSamples(0.25));
        for (var i = 0; i < fade; i++)
        {
            var level = i / (float)fade;
            clip.Left[^(i + 1)] *= level * level;
            clip.Right[^(i + 1)] *= level * level;
        }
        return clip;
    }

    Span<float> ClearLine(float at)
    {
        Array.Clear(line);
        return line.AsSpan(Math.Min(line.Length, Tuning.ToSamples(at)));
    }

    void AddToStage(float pan, float reverbLevel) => stage.Add(line, 1, pan, reverbLevel);
}
