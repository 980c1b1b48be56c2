using System.Net;
using Microsoft.AspNetCore.Connections;

namespace Morvesk.Server;

/// <summary>
/// Lets nobody open lines without end. Each takes one of the files that the system lets a program open, and a server that has none left dies.
/// </summary>
/// <param name="files">How many that are.</param>
sealed class OpenLines(int files)
{
    /// <summary>From one household. A game has two, so twenty friends have less than a tenth of it.</summary>
    const int Most = 500;

    readonly Dictionary<IPAddress, int> open = [];

    /// <summary>Only Linux tells. Elsewhere there are more than enough.</summary>
    public static int FilesOfSystem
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
            // Half of the files are for all else. Nobody has more lines than are left, so even many households together leave some to others.
            if (count >= Math.Min(Most, files / 2 - open.Values.Sum()))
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
