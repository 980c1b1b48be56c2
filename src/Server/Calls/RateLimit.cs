using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>Limits how often each network address may do something within a time span.</summary>
sealed class RateLimit(TimeProvider clock, int max, TimeSpan span)
{
    readonly Dictionary<IPAddress, int> counts = [];
    readonly HashSet<int> counted = []; // hashes of what counts once, since strangers may send long texts
    long startTime = clock.GetTimestamp();

    public bool IsReached(IPAddress? sender)
    {
        lock (counts)
            return FindHousehold(sender) is { } household && Count(household) >= max;
    }

    /// <param name="what">If given, the same text counts only once.</param>
    public void Add(IPAddress? sender, string? what = null)
    {
        lock (counts)
            if (FindHousehold(sender) is { } household && Count(household) is var count && (what is null || counted.Add(HashCode.Combine(household, what))))
                counts[household] = count + 1;
    }

    /// <summary>Counts an attempt before it is made.</summary>
    /// <exception cref="BadHttpRequestException">The limit is reached.</exception>
    public void Acquire(IPAddress? sender)
    {
        if (IsReached(sender))
            throw new BadHttpRequestException("Too many attempts for now.", StatusCodes.Status429TooManyRequests);
        Add(sender);
    }

    int Count(IPAddress household)
    {
        if (clock.GetElapsedTime(startTime) >= span)
        {
            counts.Clear();
            counted.Clear();
            startTime = clock.GetTimestamp();
        }
        return counts.GetValueOrDefault(household);
    }

    /// <returns>null for this machine. Of an IPv6 address only the first 56 bits count: a household can usually choose the rest freely.</returns>
    public static IPAddress? FindHousehold(IPAddress? sender)
    {
        if (sender is { IsIPv4MappedToIPv6: true })
            sender = sender.MapToIPv4();
        if (sender is null || IPAddress.IsLoopback(sender))
            return null;
        return sender.AddressFamily == AddressFamily.InterNetworkV6 ? new([.. sender.GetAddressBytes().Take(7), .. new byte[9]]) : sender;
    }
}
