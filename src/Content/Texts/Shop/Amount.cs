namespace Morvesk.Content.Texts.Shop;

/// <summary>Some of a thing that players can own: a price, a reward, a present.</summary>
/// <param name="Type">One of the item types in <see cref="Currencies"/>.</param>
/// <param name="Id">Which one, within the type.</param>
readonly record struct Amount(int Type, int Id, int Number)
{
    public static Amount Copper(int number) => Of(Currencies.Copper, number);

    public static Amount Jade(int number) => Of(Currencies.Jade, number);

    public static Amount Tickets(int number) => Of(Currencies.PackTicket, number);

    public static Amount Merit(int number) => Of(Currencies.Merit, number);

    static Amount Of(int currency, int number) => new(currency, currency, number);
}
