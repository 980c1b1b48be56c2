using System.Globalization;
using System.Text.RegularExpressions;
using Morvesk.Content.Sound;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Finds the game's sounds as the data name them: music and effects by the numbers of their cues, calls by who speaks and when.</summary>
sealed partial class CueSheet(string name, SoundCache sounds) : ICueSheet
{
    public Recording? Find(Cue cue)
    {
        var (number, take) = Sound(cue);
        return sounds.Get(number, take) is { } sound ? new(sound.Pieces, sound.Length, sound.Loops, Pcm.Rate) : null;
    }

    (int Number, int Take) Sound(Cue cue)
    {
        if (cue.Name is { } call)
            return Calls().Match(call) is { Success: true } parts ? (GameSounds.CallOf(Number(parts.Groups[2].ValueSpan)), Number(parts.Groups[1].ValueSpan)) : default;
        return (name == "MainVoice" ? GameSounds.TitleCalls.ElementAtOrDefault(cue.Number) : cue.Number, 0);
    }

    static int Number(ReadOnlySpan<char> digits) => int.Parse(digits, NumberStyles.None, CultureInfo.InvariantCulture);

    /// <summary>Such as "ID10042_Voice130": the card and its line.</summary>
    [GeneratedRegex(@"^ID(\d{1,9})_Voice(\d{1,9})$")]
    private static partial Regex Calls();
}
