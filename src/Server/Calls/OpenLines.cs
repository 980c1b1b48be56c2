using System.Net;
using Microsoft.AspNetCore.Connections;

namespace Morvesk.Server;

/// <summary>
/// Lets nobody open lines without end. Each takes one of the files that the system lets a program open, and a server that has none left dies.
/// </summary>
sealed class OpenLines
{
    /// <summary>From one household. A game has two, so twenty friends have less than a tenth of it.</summary>
    const int Most = 500;

    readonly Dictionary<IPAddress, int> open = [];

    public ConnectionDelegate Admit(ConnectionDelegate next) => async line =>
    {
        if (Limit.HomeOf((line.RemoteEndPoint as IPEndPoint)?.Address) is not { } home)
        {
            await next(line);
            return;
        }
        if (!Enter(home))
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

    bool Enter(IPAddress home)
    {
        lock (open)
        {
            var count = open.GetValueOrDefault(home);
            if (count >= Most)
                return false;
            open[home] = count + 1;
            return true;
        }
    }

    void Leave(IPAddress home)
    {
        lock (open)
            if (--open[home] == 0)
                open.Remove(home);
    }
}
