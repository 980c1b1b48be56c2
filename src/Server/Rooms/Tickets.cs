using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>The tokens by which the relay knows who comes. Each player has one, and it changes with every match that he asks for.</summary>
sealed class Tickets(TimeProvider clock)
{
    static readonly TimeSpan Lifetime = TimeSpan.FromHours(6);

    readonly Dictionary<string, (Ticket Ticket, DateTimeOffset Issued)> byToken = [];
    readonly Dictionary<string, string> tokens = [];

    public string Issue(Ticket ticket)
    {
        lock (byToken)
        {
            foreach (var (old, _) in byToken.Where(entry => entry.Value.Issued + Lifetime < clock.GetUtcNow()).ToArray())
                byToken.Remove(old);
            if (tokens.Remove(ticket.Uid, out var before))
                byToken.Remove(before);
            var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(24));
            byToken[token] = (ticket, clock.GetUtcNow());
            tokens[ticket.Uid] = token;
            return token;
        }
    }

    public Ticket? Find(string token)
    {
        lock (byToken)
            return byToken.TryGetValue(token, out var found) && found.Issued + Lifetime >= clock.GetUtcNow() ? found.Ticket : null;
    }

    /// <summary>What the player has asked for last.</summary>
    public Ticket? Of(string uid)
    {
        lock (byToken)
            return tokens.TryGetValue(uid, out var token) ? Find(token) : null;
    }

    public bool IsUsed(string code)
    {
        lock (byToken)
            return byToken.Values.Any(entry => entry.Ticket.Code == code);
    }
}
