namespace Morvesk.Server;

/// <summary>A player's currencies.</summary>
sealed class Purse
{
    /// <summary>The maximum for everything that is earned or given. Only bought jade may exceed it.</summary>
    public const int MaxAmount = 9_999_999;

    const int EpMonths = 3;

    public int Cp;
    public int PaidCoins;
    public int FreeCoins;
    public List<material_momo> Ep = []; // one entry per month
    public List<gacha_ticket> Tickets = [];

    public int Coins => PaidCoins + FreeCoins;

    /// <param name="kind">An <see cref="ItemKind"/> that is a currency.</param>
    /// <param name="id">Only used for tickets.</param>
    /// <param name="now">Some currencies expire.</param>
    public int GetBalance(int kind, int id, DateTimeOffset now) => kind switch
    {
        ItemKind.Copper => Cp,
        ItemKind.Jade => Coins,
        ItemKind.Merit => GetValidEp(now).Sum(lot => lot.num),
        ItemKind.PackTickets => Tickets.Find(ticket => ticket.ticket_id == id)?.ticket_num ?? 0,
        _ => 0,
    };

    /// <summary>Adds an amount. Anything above the maximum is lost.</summary>
    public void Add(int kind, int id, int number, DateTimeOffset now)
    {
        number = Math.Clamp(MaxAmount - GetBalance(kind, id, now), 0, number);
        switch (kind)
        {
            case ItemKind.Copper: Cp += number; break;
            case ItemKind.Jade: FreeCoins += number; break;
            case ItemKind.Merit: GetOrAddEp(now).num += number; break;
            case ItemKind.PackTickets: GetOrAddTicket(id).ticket_num += number; break;
            default: throw new ArgumentOutOfRangeException(nameof(kind), kind, "This is not a currency.");
        }
    }

    /// <summary>Pays a price, or refuses if the player can't afford it.</summary>
    public void Pay(int kind, int id, long price, DateTimeOffset now)
    {
        if (price < 0 || price > GetBalance(kind, id, now))
            throw new Refusal(ErrorCode.TooExpensive);

        var rest = (int)price;
        switch (kind)
        {
            case ItemKind.Copper:
                Cp -= rest;
                break;
            case ItemKind.Jade:
                var free = Math.Min(rest, FreeCoins);
                FreeCoins -= free;
                PaidCoins -= rest - free;
                break;
            case ItemKind.Merit:
                foreach (var lot in GetValidEp(now).OrderBy(lot => lot.limit))
                {
                    var part = Math.Min(rest, lot.num);
                    lot.num -= part;
                    rest -= part;
                }
                break;
            case ItemKind.PackTickets:
                GetOrAddTicket(id).ticket_num -= rest;
                break;
        }
    }

    public IEnumerable<material_momo> GetValidEp(DateTimeOffset now) => Ep.Where(lot => lot.limit >= now.ToUnixTimeSeconds());

    /// <summary>This month's earnings. They expire at the end of the month after next.</summary>
    material_momo GetOrAddEp(DateTimeOffset now)
    {
        Ep.RemoveAll(lot => lot.limit < now.ToUnixTimeSeconds());
        if (Ep.Find(lot => lot.month == now.Month) is { } lot)
            return lot;

        var end = new DateTimeOffset(now.Year, now.Month, 1, 0, 0, 0, now.Offset).AddMonths(EpMonths).AddSeconds(-1);
        lot = new material_momo { month = now.Month, limit = (int)end.ToUnixTimeSeconds() };
        Ep.Add(lot);
        return lot;
    }

    gacha_ticket GetOrAddTicket(int id)
    {
        if (Tickets.Find(ticket => ticket.ticket_id == id) is { } held)
            return held;
        var ticket = new gacha_ticket { ticket_id = id };
        Tickets.Add(ticket);
        return ticket;
    }
}
