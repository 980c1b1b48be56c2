using System.Numerics;
using System.Runtime.InteropServices;
using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>Mixes all players: each is heard from its seat, and all in the same room.</summary>
public sealed class Stage(double seconds)
{
    // Each player needs its own buffer, 20 MB for two minutes.
    const int MaxParallel = 4;

    readonly float[] left = new float[Tuning.ToSamples(seconds)];
    readonly float[] right = new float[Tuning.ToSamples(seconds)];
    readonly float[] reverbInput = new float[Tuning.ToSamples(seconds)];
    readonly List<float[]> lines = [];

    public void Add(Instrument player, IReadOnlyList<Note> notes, Dice dice) => Add([(player, notes, dice)]);

    /// <summary>Renders several players in parallel. They are mixed in their order, so the result is always the same.</summary>
    public void Add(IReadOnlyList<(Instrument Player, IReadOnlyList<Note> Notes, Dice Dice)> players)
    {
        foreach (var group in players.Chunk(Math.Min(MaxParallel, Environment.ProcessorCount)))
        {
            while (lines.Count < group.Length)
                lines.Add(new float[left.Length]);
            Parallel.For(0, group.Length, i =>
            {
                Array.Clear(lines[i]);
                group[i].Player.Perform(group[i].Notes, lines[i], group[i].Dice);
            });
            for (var i = 0; i < group.Length; i++)
                Add(lines[i], group[i].Player.Volume, group[i].Player.Pan, group[i].Player.ReverbLevel);
        }
    }

    public void Add(ReadOnlySpan<float> sound, float volume, float pan, float reverbLevel)
    {
        var angle = (pan + 1) * MathF.PI / 4;
        Mix(sound, left, MathF.Cos(angle) * volume);
        Mix(sound, right, MathF.Sin(angle) * volume);
        Mix(sound, reverbInput, reverbLevel * volume);
    }

    /// <summary>The finished mix, including the reverb.</summary>
    public Clip Render(Reverb reverb)
    {
        reverb.AddEcho(reverbInput, left, right);
        return new(left, right);
    }

    static void Mix(ReadOnlySpan<float> sound, float[] target, float level)
    {
        var from = MemoryMarshal.Cast<float, Vector<float>>(sound);
        var to = MemoryMarshal.Cast<float, Vector<float>>(target.AsSpan(0, sound.Length));
        for (var i = 0; i < from.Length; i++)
            to[i] += from[i] * level;
        for (var i = from.Length * Vector<float>.Count; i < sound.Length; i++)
            target[i] += sound[i] * level;
    }
}
