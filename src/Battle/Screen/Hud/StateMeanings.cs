using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Explains the words that only this game knows, where they are read.</summary>
public static class StateMeanings
{
    /// <summary>Adds a line of small print for every state that the text names, and for the ground that it lays.</summary>
    /// <param name="text">What a skill or formation does.</param>
    /// <param name="records">Those of which it speaks.</param>
    /// <param name="letters">Size of the small print.</param>
    public static string Explained(this string text, IEnumerable<IStaticData> records, int letters) => string.Concat(records.OfType<AbilityContents>().Distinct()
        .Where(state => IsGround(state) || text.Contains(state.name)).Select(state => $"\n<color=#8A4B12>{state.name}:</color> {state.contents}".Small(letters)).Prepend(text));

    /// <summary>With its amount, if no number of the unit shows it, and how long it still lasts.</summary>
    public static string FullName(this QaState state) =>
        state.contents.name + (state.TellsAmount ? $" {state.variable}" : "") + (state.TurnsLeft is { } turns ? $" · {Rounds.Of(turns)} left" : "");

    public static string Small(this string text, int letters) => $"<size={letters}>{text}</size>";

    /// <summary>Puts the name before the text that only some skills have.</summary>
    public static string Called(this string text, string? name) => name is null ? text : $"<color=#8A4B12>[{name}]</color> {text}";

    // Nobody bears it, so it is never shown on a unit. Cards lay it in words of their own: "Flood" makes a mire.
    static bool IsGround(AbilityContents state) => state.visible == 0;
}
