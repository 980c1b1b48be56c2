using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Writing;

namespace Morvesk.Content.Data.Decks;

/// <summary>A deck as players write it down: "3 Chu Lancers, 2 Fire Archers, Xiang Zhuang".</summary>
/// <param name="Second">The sub-leader, who stands on the board from the start.</param>
sealed record DeckList(string Name, string Second, string Cards)
{
    static readonly Dictionary<string, CardDraft> ByName = CardBook.All.Where(card => !card.IsToken).ToDictionary(card => card.Name);

    public int[] CardIds => [.. Cards.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).SelectMany(Copies)];

    public static int Id(string name) =>
        ByName.TryGetValue(name, out var card) ? card.Id : throw new InvalidDataException($"A deck names the card \"{name}\", which does not exist.");

    static IEnumerable<int> Copies(string entry)
    {
        var space = entry.IndexOf(' ');
        return int.TryParse(entry.AsSpan(0, Math.Max(0, space)), out var count) ? Enumerable.Repeat(Id(entry[(space + 1)..]), count) : [Id(entry)];
    }
}
