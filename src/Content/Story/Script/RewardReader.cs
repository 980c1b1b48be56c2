using System.Globalization;
using Morvesk.Content.Texts.Shop;

namespace Morvesk.Content.Story.Script;

/// <summary>Reads what a stage or a puzzle gives: "gives 2 Cauldron Breakers, 50 jade".</summary>
sealed class RewardReader(ScriptContext context)
{
    static readonly Dictionary<string, int> Currencies = new()
    {
        ["copper"] = ItemKind.Copper, ["jade"] = ItemKind.Jade, ["merit"] = ItemKind.Merit, ["pack ticket"] = ItemKind.PackTickets, ["pack tickets"] = ItemKind.PackTickets,
    };

    public (int[] Types, int[] Ids, int[] Numbers) Read(Entry line)
    {
        var items = line.Rest.Split(',', StringSplitOptions.TrimEntries).Select(item => Read(line, item)).Where(item => item.Id != 0).ToArray();
        return ([.. items.Select(item => item.Type)], [.. items.Select(item => item.Id)], [.. items.Select(item => item.Number)]);
    }

    Amount Read(Entry line, string item)
    {
        var (number, name) = item.Split(' ', 2) is [var digits, var rest] && int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out var count) && count > 0 ? (count, rest) : (1, item);
        if (Currencies.TryGetValue(name, out var currency))
            return new(currency, currency, number);
        if (context.FindCard(line, name) is not { } card)
            return default;
        if (card.deck_limit == 0)
            context.Reject(line, $"{name} belongs to no collection");
        return new(ItemKind.Card, card.ID, number);
    }
}
