using Morvesk.Content.Data.Writing;
using Types = Morvesk.SoldierKind;

namespace Morvesk.Arena.Scenarios;

/// <summary>The words for soldier types and states. Numbers work as well.</summary>
static class Vocabulary
{
    // The game's names in lower case, with hyphens: "Sure Foot" is sure-foot.
    static readonly Dictionary<string, int> States = Words.AllStates.ToDictionary(state => state.Name.ToLowerInvariant().Replace(' ', '-'), state => state.Number);

    static readonly Dictionary<string, int> Soldiers = new()
    {
        ["leader"] = Types.Leader, ["spears"] = Types.Spears, ["swords"] = Types.Infantry,
        ["riders"] = Types.Cavalry, ["mounted-archers"] = Types.MountedArchers,
        ["archers"] = Types.Archers, ["engine"] = Types.SiegeEngine, ["treasure"] = Types.Treasure,
    };

    public static int? ParseState(string word) => Find(States, word);

    public static int? ParseSoldier(string word) => Find(Soldiers, word);

    public static string GetStateName(int id) => States.FirstOrDefault(state => state.Value == id).Key ?? $"{id}";

    static int? Find(Dictionary<string, int> words, string word) => Line.ParseNumber(word) ?? (words.TryGetValue(word, out var number) ? number : null);
}
