using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Explains the game's own terms right where they appear.</summary>
public static class StateMeanings
{
    /// <summary>Adds a line of small print for every state named in the text, and for the terrain that it creates.</summary>
    /// <param name="text">The description of a skill or formation.</param>
    /// <param name="records">The records that it refers to.</param>
    /// <param name="fontSize">Font size of the small print.</param>
    public static string WithExplanations(this string text, IEnumerable<IStaticData> records, int fontSize) => string.Concat(records.OfType<AbilityContents>().Distinct()
        .Where(state => IsGround(state) || text.Contains(state.name)).Select(state => $"\n<color=#8A4B12>{state.name}:</color> {state.contents}".WithFontSize(fontSize)).Prepend(text));

    /// <summary>The name with the time left, and with the amount if the unit's numbers don't show it.</summary>
    public static string GetNameWithTimeLeft(this QaState state) =>
        state.contents.name + (state.ShowsAmount ? $" {state.variable}" : "") + (state.TurnsLeft is { } turns ? $" · {Rounds.Format(turns)} left" : "");

    public static string WithFontSize(this string text, int size) => $"<size={size}>{text}</size>";

    /// <summary>Puts the skill's own name before the text, if it has one.</summary>
    public static string WithSkillName(this string text, string? name) => name is null ? text : $"<color=#8A4B12>[{name}]</color> {text}";

    // Terrain is never shown as a unit's state. Card texts needn't name it: "Flood" makes a mire.
    static bool IsGround(AbilityContents state) => state.visible == 0;
}
