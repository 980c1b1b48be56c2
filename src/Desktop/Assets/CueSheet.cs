using System.Globalization;
using System.Text.RegularExpressions;
using Morvesk.Content.Sound;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Finds the game's sounds as the data name them: music and effects by cue number, calls by speaker and occasion.</summary>
sealed partial class CueSheet(string name, SoundCache sounds) : ICueSheet
{
    public AudioClip? Find(Cue cue)
    {
        var (number, take) = ResolveCue(cue);
        if (sounds.GetOrCreate(number, take) is not { } sound)
            return null;
        var chunks = IsFrequent(number) ? PickRandomTake([sound, sounds.GetOrCreate(number, 1)!, sounds.GetOrCreate(number, 2)!]) : sound.Chunks;
        return new(chunks, sound.Length, sound.Loops, Pcm.SampleRate);
    }

    /// <summary>Whether a sound is heard dozens of times in a battle, as those of cards, marches and blows are.</summary>
    static bool IsFrequent(int cue) => cue is >= 230 and <= 234 or 250 or 251 or >= 260 and <= 265;

    /// <summary>Picks a take at random each time the sound is played.</summary>
    static IEnumerable<byte[]> PickRandomTake(StoredSound[] takes)
    {
        foreach (var chunk in takes[Random.Shared.Next(takes.Length)].Chunks)
            yield return chunk;
    }

    (int Number, int Take) ResolveCue(Cue cue)
    {
        if (cue.Name is { } call)
            return Calls().Match(call) is { Success: true } parts ? (GameSounds.GetCallCue(ParseNumber(parts.Groups[2].ValueSpan)), ParseNumber(parts.Groups[1].ValueSpan)) : default;
        return (name == "MainVoice" ? GameSounds.TitleCalls.ElementAtOrDefault(cue.Number) : cue.Number, 0);
    }

    static int ParseNumber(ReadOnlySpan<char> digits) => int.Parse(digits, NumberStyles.None, CultureInfo.InvariantCulture);

    /// <summary>Matches names such as "ID10042_Voice130": the card and its line.</summary>
    [GeneratedRegex(@"^ID(\d{1,9})_Voice(\d{1,9})$")]
    private static partial Regex Calls();
}
