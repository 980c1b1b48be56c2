namespace Morvesk.Server;

/// <summary>A purchase of coins in the store.</summary>
sealed class Order
{
    public int Id;
    public string Product = ""; // product_id
    public int Price;
    public int Credited; // epoch seconds; 0 = open
    public string Receipt = ""; // digest
}

/// <summary>
/// A player's purchases of coins. An order stays open until it is credited, since the player may already have paid for it. Each product has at most
/// one open order, or players could collect orders to exceed their limit.
/// </summary>
sealed class OrderBook
{
    public List<Order> Orders = [];
    public int NextId = 1;

    public IEnumerable<Order> Credited => Orders.Where(order => order.Credited != 0);

    public Order? FindOpen(string product) => Orders.Find(order => order.Credited == 0 && order.Product == product);

    public Order Open(string product, int price)
    {
        if (FindOpen(product) is { } open)
            return open;
        var order = new Order { Id = NextId++, Product = product, Price = price };
        Orders.Add(order);
        return order;
    }

    /// <param name="receipt">The digest of the store's receipt; each is credited only once.</param>
    public Order? FindCredited(string receipt) => Credited.FirstOrDefault(order => order.Receipt == receipt);

    public int GetSpentInMonth(DateTimeOffset now) => GetCreditedInMonth(now).Sum(order => order.Price);

    public int CountBoughtInMonth(string product, DateTimeOffset now) => GetCreditedInMonth(now).Count(order => order.Product == product);

    IEnumerable<Order> GetCreditedInMonth(DateTimeOffset now)
    {
        var begin = new DateTimeOffset(now.Year, now.Month, 1, 0, 0, 0, now.Offset).ToUnixTimeSeconds();
        return Credited.Where(order => order.Credited >= begin);
    }
}
