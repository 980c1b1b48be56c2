using QaGameLib.BattleCore;
using Types = Morvesk.Soldier;

namespace Morvesk.Arena.Scenarios;

/// <summary>The words for soldier types and states. Numbers do as well.</summary>
static class Vocabulary
{
    public static readonly string[] States =
    [
        "shield", "taunt", "fury", "1003", "double-attack", "ambush", "drain", "charm", "guard", "confusion",
        "first-strike", "sure-foot", "supply", "paralysis", "attack-up", "attack-down", "health-up", "health-bonus",
        "recovery", "armour", "cost", "volley", "1022", "frenzy", "arrow-ward", "rattan", "1026", "charge", "1028",
        "stone", "held", "wind-1", "wind-2", "wind-3", "wind-4", "wind-5", "wind-6", "wind-7", "wind-8", "fence",
        "sacrifice", "other-moves", "other-shots", "taken-over",
    ];

    static readonly Dictionary<string, int> Soldiers = new()
    {
        ["leader"] = Types.Leader, ["spears"] = Types.Spears, ["swords"] = Types.Infantry,
        ["riders"] = Types.Cavalry, ["mounted-archers"] = Types.MountedArchers,
        ["archers"] = Types.Archers, ["engine"] = Types.Engine, ["treasure"] = Types.Treasure,
    };

    public static int? State(string word) =>
        Line.NumberIn(word) ?? (Array.IndexOf(States, word) is var index and >= 0 ? StateId.First + index : null);

    public static int? Soldier(string word) => Line.NumberIn(word) ?? (Soldiers.TryGetValue(word, out var type) ? type : null);

    public static string StateName(int id) => id is >= StateId.First and <= StateId.Last ? States[id - StateId.First] : $"{id}";
}
