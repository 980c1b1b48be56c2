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

    public ConnectionDelegate Admit(ConnectionDelegate next) => async connection =>
    {
        if (RateLimit.FindHousehold((connection.RemoteEndPoint as IPEndPoint)?.Address) is not { } household)
        {
            await next(connection);
            return;
        }
        if (!TryEnter(household))
        {
            connection.Abort();
            return;
        }
        try
        {
            await next(connection);
        }
        finally
        {
            Leave(household);
        }
    };

    bool TryEnter(IPAddress household)
    {
        lock (connections)
        {
            var count = connections.GetValueOrDefault(household);
            // Half the files are for other purposes. No household gets more connections than are still free, so even many together leave some for others.
            if (count >= Math.Min(MaxPerHousehold, maxFiles / 2 - connections.Values.Sum()))
                return false;
            connections[household] = count + 1;
            return true;
        }
    }

    void Leave(IPAddress household)
    {
        lock (connections)
            if (--connections[household] == 0)
                connections.Remove(household);
    }
}
