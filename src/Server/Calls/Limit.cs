using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>Counts how often something is done from each network address, and begins anew after a while.</summary>
sealed class Limit(TimeProvider clock, int most, TimeSpan span)
{
    readonly Dictionary<IPAddress, int> counts = [];
    readonly HashSet<int> known = []; // hashes of what counts once; a stranger's words may be long
    long began = clock.GetTimestamp();

    public bool IsReached(IPAddress? sender)
    {
        lock (counts)
            return HomeOf(sender) is { } home && Count(home) >= most;
    }

    /// <param name="what">Counts once, however often it is done. Without it everything counts.</param>
    public void Add(IPAddress? sender, string? what = null)
    {
        lock (counts)
            if (HomeOf(sender) is { } home && Count(home) is var count && (what is null || known.Add(HashCode.Combine(home, what))))
                counts[home] = count + 1;
    }

    /// <summary>Counts what is about to be done.</summary>
    /// <exception cref="BadHttpRequestException">It is too much.</exception>
    public void Take(IPAddress? sender)
    {
        if (IsReached(sender))
            throw new BadHttpRequestException("That was too often for now.", StatusCodes.Status429TooManyRequests);
        Add(sender);
    }

    int Count(IPAddress home)
    {
        if (clock.GetElapsedTime(began) >= span)
        {
            counts.Clear();
            known.Clear();
            began = clock.GetTimestamp();
        }
        return counts.GetValueOrDefault(home);
    }

    /// <returns>None for this machine. Of an IPv6 address a usual line has all but the first 56 bits for itself, and can choose them as it likes.</returns>
    public static IPAddress? HomeOf(IPAddress? sender)
    {
        if (sender is { IsIPv4MappedToIPv6: true })
            sender = sender.MapToIPv4();
        if (sender is null || IPAddress.IsLoopback(sender))
            return null;
        return sender.AddressFamily == AddressFamily.InterNetworkV6 ? new([.. sender.GetAddressBytes().Take(7), .. new byte[9]]) : sender;
    }
}
