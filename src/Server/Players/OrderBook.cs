namespace Morvesk.Server;

/// <summary>A purchase of coins in the store.</summary>
sealed class Order
{
    public int Id;
    public string Product = ""; // product_id
    public int Price;
    public int Credited; // epoch seconds; 0 = the store has not been paid yet
    public string Receipt = ""; // digest
}

/// <summary>A player's purchases of coins: all that were paid, and the one under way.</summary>
sealed class OrderBook
{
    public List<Order> Orders = [];
    public int NextId = 1;

    public Order Open(string product, int price)
    {
        Orders.RemoveAll(order => order.Credited == 0); // given up
        var order = new Order { Id = NextId++, Product = product, Price = price };
        Orders.Add(order);
        return order;
    }

    public IEnumerable<Order> Paid => Orders.Where(order => order.Credited != 0);

    public int SpentInMonth(DateTimeOffset now)
    {
        var begin = new DateTimeOffset(now.Year, now.Month, 1, 0, 0, 0, now.Offset).ToUnixTimeSeconds();
        return Paid.Where(order => order.Credited >= begin).Sum(order => order.Price);
    }
}
