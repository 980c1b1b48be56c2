using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Lib;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>The addresses at which games reach a running server.</summary>
/// <param name="requested">The addresses at which it was told to listen. They may contain a public host name.</param>
/// <param name="bound">The same addresses with their actual ports.</param>
/// <param name="fingerprint">Identifies its own certificate; empty for any other.</param>
sealed class ServerAddresses(IEnumerable<string> requested, IEnumerable<string> bound, string fingerprint)
{
    readonly (BindingAddress Requested, BindingAddress Bound)[] endpoints = [.. requested.Select(BindingAddress.Parse).Zip(bound.Select(BindingAddress.Parse))];

    /// <summary>Unencrypted if possible, since nobody can listen in on one machine.</summary>
    public ServerLine ForThisMachine
    {
        get
        {
            var endpoint = endpoints.OrderBy(endpoint => IsSecure(endpoint.Bound)).First().Bound;
            return CreateLine(endpoint, IsWildcard(endpoint.Host) ? $"{IPAddress.Loopback}" : endpoint.Host);
        }
    }

    /// <summary>The same as <see cref="ForThisMachine"/> if the server has no HTTPS: then no other machine can use it.</summary>
    public ServerLine ForOtherMachines
    {
        get
        {
            var (requested, bound) = endpoints.FirstOrDefault(endpoint => IsSecure(endpoint.Requested));
            return requested is null ? ForThisMachine : CreateLine(bound, IsWildcard(requested.Host) ? GetReachableAddress() : requested.Host);
        }
    }

    /// <summary>
    /// For games on the same network, because many routers block the public address from inside. null if the public address is this machine's own, or
    /// the certificate is only valid for that address.
    /// </summary>
    public ServerLine? ForLocalNetwork
    {
        get
        {
            var (requested, bound) = endpoints.FirstOrDefault(endpoint => IsSecure(endpoint.Requested));
            return requested is null || fingerprint is "" || IsWildcard(requested.Host) || !IsWildcard(bound.Host) ? null : CreateLine(bound, GetReachableAddress());
        }
    }

    /// <summary>Where to listen for games that use this address. If it is the router's, no network card here has it, so listen on all.</summary>
    public static string GetListenUrl(string url)
    {
        var endpoint = BindingAddress.Parse(url);
        // Anything behind the colon that is no port counts as part of the host, and nobody could use the line for friends.
        if (!IsWildcard(endpoint.Host) && Uri.CheckHostName(endpoint.Host) == UriHostNameType.Unknown)
            throw new FormatException($"Invalid url: '{url}'");
        return IPAddress.TryParse(endpoint.Host, out var address) && !IsOwn(address) ? $"{endpoint.Scheme}://*:{endpoint.Port}" : url;
    }

    static bool IsOwn(IPAddress address)
    {
        try
        {
            using var socket = new Socket(address.AddressFamily, SocketType.Dgram, ProtocolType.Udp);
            socket.Bind(new IPEndPoint(address, 0));
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }

    ServerLine CreateLine(BindingAddress endpoint, string host) => new($"{endpoint.Scheme}://{host}:{endpoint.Port}/", IsSecure(endpoint) ? fingerprint : "");

    static bool IsSecure(BindingAddress endpoint) => endpoint.Scheme == Uri.UriSchemeHttps;

    static bool IsWildcard(string host) => host is "*" or "+" or "[::]" or "0.0.0.0";

    /// <summary>
    /// The address of the network card that friends can reach: the one with internet access, unless that is a tunnel. On a cable between two machines
    /// no card has any.
    /// </summary>
    static string GetReachableAddress()
    {
        var defaultAddress = FindDefaultAddress();
        var addresses =
            from card in NetworkInterface.GetAllNetworkInterfaces()
            where card.OperationalStatus is OperationalStatus.Up or OperationalStatus.Unknown
            let properties = card.GetIPProperties()
            from address in properties.UnicastAddresses.Select(static own => own.Address)
            where address.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(address)
            orderby card.NetworkInterfaceType is NetworkInterfaceType.Ethernet or NetworkInterfaceType.Wireless80211 descending,
                address.Equals(defaultAddress) descending, properties.GatewayAddresses.Count > 0 descending
            select address;
        return $"{addresses.FirstOrDefault(IPAddress.Loopback)}";
    }

    static IPAddress? FindDefaultAddress()
    {
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        try
        {
            socket.Connect("192.0.2.1", 9); // sends nothing; the system only chooses the card
            return ((IPEndPoint)socket.LocalEndPoint!).Address;
        }
        catch (SocketException)
        {
            return null; // there is no route to the internet
        }
    }
}
