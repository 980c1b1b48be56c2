using System.Globalization;
using System.Security.Cryptography;
using Lib;

namespace Morvesk.Server;

sealed class BirthParam : BaseParam
{
    public int year;
    public int month;
}

sealed class PurchaseParam : BaseParam
{
    public string pid = ""; // product_id
    public int tr_id;
    public string data = ""; // receipt of the store
}

/// <summary>Coins for money. The store is part of the game and takes play money, so its receipts are believed.</summary>
static class Coins
{
    public static Answer Products(Call call) => new() { [nameof(DATAPOOL.purchase)] = OnSale(call).Select(row => Offer(call, row)).ToArray() };

    public static Answer Details(Call call) => new() { [nameof(DATAPOOL.details)] = PlayerCard.Coins(call) };

    public static Answer SetBirth(Call call, BirthParam param)
    {
        // Entered once: otherwise the limits for minors would be worth nothing.
        if (call.Player.BirthMonth is "")
        {
            if (param.month is < 1 or > 12 || param.year < 1900 || (param.year, param.month).CompareTo((call.Now.Year, call.Now.Month)) > 0)
                throw new Refusal(ErrorCode.Request);
            call.Player.BirthMonth = string.Create(CultureInfo.InvariantCulture, $"{param.year:D4}-{param.month:D2}");
        }
        return Details(call);
    }

    public static Answer Order(Call call, PurchaseParam param)
    {
        var product = Array.Find(OnSale(call), row => row.product_id == param.pid) ?? throw new Refusal(ErrorCode.Product);
        if (Offer(call, product).buy_possible == 0)
            throw new Refusal(ErrorCode.Product);
        if (MonthlyLimit(call) is { } limit && call.Player.Orders.SpentInMonth(call.Now) + product.price > limit)
            throw new Refusal(ErrorCode.AgeLimit, message: "It is more than you can spend in a month at your age.");

        var order = call.Player.Orders.Open(product.product_id, product.price);
        return new Answer { [nameof(DATAPOOL.param)] = new purchase_start_result { tr_id = order.Id.ToString(CultureInfo.InvariantCulture) } };
    }

    /// <summary>
    /// Credits an order, and each receipt once: a game that was stopped before it could use up the receipt comes again with
    /// a new order.
    /// </summary>
    public static Answer Credit(Call call, PurchaseParam param)
    {
        var orders = call.Player.Orders;
        var receipt = Convert.ToHexStringLower(SHA256.HashData(param.data.GetBytes()));
        var order = orders.Orders.Find(order => order.Id == param.tr_id);
        var product = Array.Find(call.Data.sd_ItemPurchase, row => row.product_id == order?.Product);
        if (order is null || product is null || param.data is "")
            throw new Refusal(ErrorCode.Purchase);

        if (order.Credited == 0 && orders.Paid.All(other => other.Receipt != receipt))
        {
            call.Player.Purse.PaidCoins += product.coin_cp;
            call.Player.Purse.FreeCoins += product.coin_free;
            (order.Credited, order.Receipt) = (call.Time, receipt);
        }
        return new Answer().WithPlayer(call);
    }

    static ItemPurchase[] OnSale(Call call) =>
        Array.FindAll(call.Data.sd_ItemPurchase, row => row.is_enable != 0 && row.is_development == 0 && call.IsOpen(row.begin, row.end));

    static purchase_data Offer(Call call, ItemPurchase row) => new()
    {
        ID = row.ID,
        is_enable = row.is_enable,
        is_development = row.is_development,
        device = row.device,
        name = row.name,
        name_eng = row.name_eng,
        product_id = row.product_id,
        exp_text = row.exp_text,
        exp_text_eng = row.exp_text_eng,
        version = row.version,
        graphic = row.graphic,
        coin = row.coin,
        coin_free = row.coin_free,
        price = row.price,
        sort = row.sort,
        buy_limit = row.buy_limit,
        begin = row.begin,
        end = row.end,
        buy_possible = row.buy_limit == 0 || call.Player.Orders.Paid.Count(order => order.Product == row.product_id) < row.buy_limit ? 1 : 0,
        time_over = row.end,
    };

    /// <summary>For minors; none for everyone else, and for players who did not say how old they are.</summary>
    static int? MonthlyLimit(Call call)
    {
        if (call.Player.BirthMonth is "")
            return null;

        var birth = DateOnly.ParseExact(call.Player.BirthMonth, "yyyy-MM", CultureInfo.InvariantCulture);
        var age = call.Now.Year - birth.Year - (call.Now.Month < birth.Month ? 1 : 0);
        var limits = call.Data.sd_DefineTable.FirstOrDefault();
        return age switch
        {
            <= 15 => limits?.MAX_PURCHASE_AMOUNT_CESA_16 ?? 0,
            <= 19 => limits?.MAX_PURCHASE_AMOUNT_CESA_19 ?? 0,
            _ => null,
        };
    }
}
