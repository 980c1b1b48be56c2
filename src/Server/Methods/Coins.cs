using System.Globalization;
using System.Security.Cryptography;
using Lib;

namespace Morvesk.Server;

/// <summary>Sells coins. The store is part of the game and takes play money, so its receipts are trusted.</summary>
static class Coins
{
    public static Answer GetProducts(Call call) => new() { [nameof(DATAPOOL.purchase)] = GetAvailable(call).Select(row => ToOffer(call, row)).ToArray() };

    public static Answer GetPurchaseDetails(Call call) => new() { [nameof(DATAPOOL.details)] = PlayerSummary.GetPurchaseDetails(call) };

    public static Answer SetBirth(Call call, BirthMonth param)
    {
        // Can't be changed later, or the limits for minors would be useless.
        if (call.Player.BirthMonth is "")
        {
            if (param.month is < 1 or > 12 || param.year < 1900 || (param.year, param.month).CompareTo((call.Now.Year, call.Now.Month)) > 0)
                throw new Refusal(ErrorCode.Request);
            call.Player.BirthMonth = string.Create(CultureInfo.InvariantCulture, $"{param.year:D4}-{param.month:D2}");
        }
        return GetPurchaseDetails(call);
    }

    /// <summary>
    /// Opens an order. If the game sends a receipt, returns the order that was paid with it instead: a new one could exceed the player's limit.
    /// </summary>
    public static Answer PlaceOrder(Call call, PurchaseStartData param)
    {
        var orders = call.Player.Orders;
        var order = param.data is "" ? null : orders.FindCredited(Digest(param.data)) ?? orders.FindOpen(param.pid);
        order ??= CreateOrder(call, param.pid);
        return new Answer { [nameof(DATAPOOL.param)] = new purchase_start_result { tr_id = order.Id.ToString(CultureInfo.InvariantCulture) } };
    }

    /// <summary>Credits each order and each receipt only once, so a forged receipt earns no more than a real one.</summary>
    public static Answer Credit(Call call, PurchaseRegisterData param)
    {
        if (param.data is "")
            throw new Refusal(ErrorCode.Purchase);

        var receipt = Digest(param.data);
        if (call.Player.Orders.FindCredited(receipt) is null)
        {
            var order = call.Player.Orders.Orders.Find(order => order.Id == param.tr_id && order.Credited == 0);
            var product = Array.Find(call.Data.sd_ItemPurchase, row => row.product_id == order?.Product);
            // Other orders may have been paid since this one was opened. After this refusal the game keeps the receipt and sends it again.
            if (order is null || product is null || ExceedsMonthlyLimit(call, order.Price))
                throw new Refusal(ErrorCode.Product);
            call.Player.Purse.PaidCoins += product.coin_cp;
            call.Player.Purse.FreeCoins += product.coin_free;
            (order.Credited, order.Receipt) = (call.Time, receipt);
        }
        return GetProducts(call).WithPlayer(call);
    }

    static Order CreateOrder(Call call, string productId)
    {
        var product = Array.Find(GetAvailable(call), row => row.product_id == productId) ?? throw new Refusal(ErrorCode.Product);
        if (!IsUnderBuyLimit(call, product))
            throw new Refusal(ErrorCode.Product);
        if (ExceedsMonthlyLimit(call, product.price))
            throw new Refusal(ErrorCode.AgeLimit, message: "That is more than you can spend in a month at your age.");
        return call.Player.Orders.Open(product.product_id, product.price);
    }

    static bool ExceedsMonthlyLimit(Call call, int price) => GetMonthlyLimit(call) is { } limit && call.Player.Orders.GetSpentInMonth(call.Now) + price > limit;

    static string Digest(string receipt) => Convert.ToHexStringLower(SHA256.HashData(receipt.GetBytes()));

    static ItemPurchase[] GetAvailable(Call call) =>
        Array.FindAll(call.Data.sd_ItemPurchase, row => row.is_enable != 0 && row.is_development == 0 && call.IsNowBetween(row.begin, row.end));

    static purchase_data ToOffer(Call call, ItemPurchase row) => new()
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
        buy_possible = IsUnderBuyLimit(call, row) ? 1 : 0,
        time_over = row.end,
    };

    static bool IsUnderBuyLimit(Call call, ItemPurchase row) =>
        row.buy_limit == 0 || call.Player.Orders.CountBoughtInMonth(row.product_id, call.Now) < row.buy_limit;

    /// <summary>The monthly limit for minors; null for adults, and for players who did not enter their age.</summary>
    static int? GetMonthlyLimit(Call call)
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
