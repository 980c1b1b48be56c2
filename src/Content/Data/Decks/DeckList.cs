using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Writing;

namespace Morvesk.Content.Data.Decks;

/// <summary>A deck as players write it down: "3 Chu Lancers, 2 Fire Archers, Xiang Zhuang".</summary>
/// <param name="SubLeader">The sub-leader, who stands on the board from the start.</param>
sealed record DeckList(string Name, string SubLeader, string Cards)
{
    static readonly Dictionary<string, CardDraft> ByName = CardBook.All.Where(card => !card.IsUnobtainable).ToDictionary(card => card.Name);

    public int[] CardIds => [.. Cards.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).SelectMany(ParseEntry)];

    public static int GetCardId(string name) =>
        ByName.TryGetValue(name, out var card) ? card.Id : throw new InvalidDataException($"A deck names the card \"{name}\", which does not exist.");

    static IEnumerable<int> ParseEntry(string entry)
    {
        var space = entry.IndexOf(' ');
        return int.TryParse(entry.AsSpan(0, Math.Max(0, space)), out var count)
            ? Enumerable.Repeat(GetCardId(entry[(space + 1)..]), count)
            : [GetCardId(entry)];
    }
}
