using staticdata;

namespace Morvesk;

/// <summary>Explains the words that only this game knows, where they are read.</summary>
public static class StateMeanings
{
    /// <summary>Adds a line for every state that the text names.</summary>
    /// <param name="text">What a skill or formation does.</param>
    /// <param name="records">Those of which it speaks.</param>
    public static string Explained(this string text, IEnumerable<IStaticData> records) => string.Concat(records.OfType<AbilityContents>().Distinct()
        .Where(state => state.visible == 1 && text.Contains(state.name)).Select(state => $"\n<color=#8A4B12>{state.name}:</color> {state.contents}").Prepend(text));

    /// <summary>Puts the name before the text that only some skills have.</summary>
    public static string Called(this string text, string? name) => name is null ? text : $"<color=#8A4B12>[{name}]</color> {text}";
}
