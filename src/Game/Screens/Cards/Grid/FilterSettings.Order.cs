namespace Morvesk;

// The order in which cards are listed.
partial class FilterSettings
{
    /// <summary>By cost, then by type; treasures of one kind are side by side.</summary>
    public static int CompareCard(CardParam a, CardParam b) => (a.carddata!, b.carddata!) switch
    {
        var (x, y) when x.cost != y.cost => x.cost - y.cost,
        var (x, y) when x.attribute != y.attribute => x.attribute - y.attribute,
        _ => CompareHoumotsu(a, b),
    };

    public static int CompareHoumotsu(CardParam a, CardParam b) => (a.carddata!, b.carddata!) switch
    {
        var (x, y) when x.same_unit != y.same_unit => x.same_unit - y.same_unit,
        var (x, y) when x.houmotsu_lv != y.houmotsu_lv => x.houmotsu_lv - y.houmotsu_lv,
        _ => a.ID - b.ID,
    };
}
