namespace Morvesk.Content.Texts.Shop;

/// <summary>An amount of one thing that players can own: a price, a reward, a present.</summary>
/// <param name="Type">One of <see cref="ItemKind"/>.</param>
/// <param name="Id">Which one, within the type.</param>
readonly record struct Amount(int Type, int Id, int Number)
{
    public static Amount Copper(int number) => Of(ItemKind.Copper, number);

    public static Amount Jade(int number) => Of(ItemKind.Jade, number);

    public static Amount PackTickets(int number) => Of(ItemKind.PackTickets, number);

    public static Amount Merit(int number) => Of(ItemKind.Merit, number);

    static Amount Of(int currency, int number) => new(currency, currency, number);
}
