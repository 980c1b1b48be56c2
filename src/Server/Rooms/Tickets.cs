using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>The tokens that identify players to the relay. Each player has one, which changes with every match that they request.</summary>
sealed class Tickets(TimeProvider clock)
{
    static readonly TimeSpan Lifetime = TimeSpan.FromDays(1);

    readonly Dictionary<string, (Ticket Ticket, string Token, DateTimeOffset Issued)> tickets = []; // by uid

    public string Issue(Ticket ticket)
    {
        var token = $"{ticket.Uid}.{Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(24))}";
        lock (tickets)
            tickets[ticket.Uid] = (ticket, token, clock.GetUtcNow());
        return token;
    }

    public Ticket? Find(string token)
    {
        lock (tickets)
            return tickets.TryGetValue(token.Split('.')[0], out var found) && found.Token == token && found.Issued + Lifetime >= clock.GetUtcNow() ? found.Ticket : null;
    }

    /// <summary>The player's latest request.</summary>
    public Ticket? FindByUid(string uid)
    {
        lock (tickets)
            return tickets.TryGetValue(uid, out var found) && found.Issued + Lifetime >= clock.GetUtcNow() ? found.Ticket : null;
    }
}
