using System.Globalization;

namespace Morvesk;

/// <summary>A table of chances, aligned at the decimal point. Chances are given as fractions, not percentages.</summary>
sealed class ShopGachaRate
{
    const float Width = 500, RowHeight = 46, LineHeight = 34;

    readonly Node rows;

    /// <param name="title">Empty if the table continues the one before.</param>
    public ShopGachaRate(Node list, string title)
    {
        rows = list.Column(4);
        if (title.Length > 0)
            rows.Heading(title).FitWidth(Width);
    }

    /// <summary>A percentage cut to five decimals, so that no chance looks higher than it is. Rounded first, since 0.29 × 100 is slightly less than 29.</summary>
    public static string FormatPercent(double probability) =>
        (Math.Floor(Math.Round(probability * 100 * 100000, 3)) / 100000).ToString("F5", CultureInfo.InvariantCulture) + "%";

    public void AddRarity(int rarity, string name, double probability)
    {
        var row = rows.Box(Width, RowHeight, "Rarity");
        row.Icon(RaritySigns.GetIconName(rarity), 38).At(Anchor.Left, 14);
        row.Label(name, 26).At(Anchor.Left, 66);
        row.Label(FormatPercent(probability), 26).At(Anchor.Right, -14);
    }

    public void AddCards(int rarity, string heading, (string Name, double Probability)[] cards)
    {
        var header = rows.Box(Width, RowHeight, "Rarity");
        header.Icon(RaritySigns.GetIconName(rarity), 34).At(Anchor.Left, 14);
        header.Label(heading, 25).At(Anchor.Left, 62);
        foreach (var (name, probability) in cards)
        {
            var row = rows.Box(Width, LineHeight, "Card");
            row.Label(name, 21).FitWidth(300).At(Anchor.Left, 62);
            row.Label(FormatPercent(probability), 21).At(Anchor.Right, -14);
        }
    }
}
