using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>The tokens by which the relay knows who comes. Each player has one, and it changes with every match that he asks for.</summary>
sealed class Tickets(TimeProvider clock)
{
    static readonly TimeSpan Lifetime = TimeSpan.FromHours(6);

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

    /// <summary>What the player has asked for last.</summary>
    public Ticket? Of(string uid)
    {
        lock (tickets)
            return tickets.TryGetValue(uid, out var found) && found.Issued + Lifetime >= clock.GetUtcNow() ? found.Ticket : null;
    }
}
