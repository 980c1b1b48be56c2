using System.Net;
using Microsoft.AspNetCore.Connections;

namespace Morvesk.Server;

/// <summary>Limits open connections. Each uses one of the file handles that the system grants a program, and a server that runs out of them dies.</summary>
/// <param name="maxFiles">How many file handles the system grants.</param>
sealed class ConnectionLimit(int maxFiles)
{
    /// <summary>Connections per household. A game has two, so twenty friends use less than a tenth.</summary>
    const int MaxPerHousehold = 500;

    readonly Dictionary<IPAddress, int> connections = [];

    /// <summary>Only Linux reports a limit. Elsewhere there are more than enough.</summary>
    public static int MaxOpenFiles
    {
        get
        {
            const string limits = "/proc/self/limits";
            var line = File.Exists(limits) ? File.ReadLines(limits).FirstOrDefault(static line => line.StartsWith("Max open files")) : null;
            return int.TryParse(line?.Split(' ', StringSplitOptions.RemoveEmptyEntries)[3], out var files) ? files : int.MaxValue;
        }
    }

    public ConnectionDelegate Admit(ConnectionDelegate next) => async line =>
    {
        if (RateLimit.FindHousehold((line.RemoteEndPoint as IPEndPoint)?.Address) is not { } home)
        {
            await next(line);
            return;
        }
        if (!TryEnter(home))
        {
            line.Abort();
            return;
        }
        try
        {
            await next(line);
        }
        finally
        {
            Leave(home);
        }
    };

    bool TryEnter(IPAddress home)
    {
        lock (connections)
        {
            var count = connections.GetValueOrDefault(home);
            // Half the files are for other purposes. No household gets more connections than are still free, so even many together leave some for others.
            if (count >= Math.Min(MaxPerHousehold, maxFiles / 2 - connections.Values.Sum()))
                return false;
            connections[home] = count + 1;
            return true;
        }
    }

    void Leave(IPAddress home)
    {
        lock (connections)
            if (--connections[home] == 0)
                connections.Remove(home);
    }
}
