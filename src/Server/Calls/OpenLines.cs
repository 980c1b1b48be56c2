using System.Net;
using Microsoft.AspNetCore.Connections;

namespace Morvesk.Server;

/// <summary>Limits open connections. Each uses one of the file handles that the system grants a program, and a server that runs out of them dies.</summary>
/// <param name="files">How many file handles the system grants.</param>
sealed class OpenLines(int files)
{
    /// <summary>Connections per household. A game has two, so twenty friends use less than a tenth.</summary>
    const int Most = 500;

    readonly Dictionary<IPAddress, int> open = [];

    /// <summary>Only Linux reports a limit. Elsewhere there are more than enough.</summary>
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
            // Half the files are for other purposes. No household gets more connections than are still free, so even many together leave some for others.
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
