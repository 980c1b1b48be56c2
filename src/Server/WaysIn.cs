using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Lib;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>The addresses at which games reach a running server.</summary>
/// <param name="asked">The addresses at which it was told to listen. They may contain a public host name.</param>
/// <param name="bound">The same addresses with their actual ports.</param>
/// <param name="fingerprint">Identifies its own certificate; empty for any other.</param>
sealed class WaysIn(IEnumerable<string> asked, IEnumerable<string> bound, string fingerprint)
{
    readonly (BindingAddress Asked, BindingAddress Bound)[] doors = [.. asked.Select(BindingAddress.Parse).Zip(bound.Select(BindingAddress.Parse))];

    /// <summary>Unencrypted if possible, since nobody can listen in on one machine.</summary>
    public ServerLine FromThisMachine
    {
        get
        {
            var door = doors.OrderBy(door => IsSecure(door.Bound)).First().Bound;
            return LineTo(door, IsAnywhere(door.Host) ? $"{IPAddress.Loopback}" : door.Host);
        }
    }

    public ServerLine FromElsewhere
    {
        get
        {
            var (asked, bound) = doors.FirstOrDefault(door => IsSecure(door.Asked));
            return asked is null ? FromThisMachine : LineTo(bound, IsAnywhere(asked.Host) ? OutsideAddress() : asked.Host);
        }
    }

    /// <summary>
    /// For games in the same house, because many routers block the public address from inside. null if the public address is this machine's own, or
    /// the certificate is only valid for that address.
    /// </summary>
    public ServerLine? FromThisHouse
    {
        get
        {
            var (asked, bound) = doors.FirstOrDefault(door => IsSecure(door.Asked));
            return asked is null || fingerprint is "" || IsAnywhere(asked.Host) || !IsAnywhere(bound.Host) ? null : LineTo(bound, OutsideAddress());
        }
    }

    /// <summary>Where to listen for games that use this address. If it is the router's, no network card here has it, so listen on all.</summary>
    public static string DoorOf(string url)
    {
        var door = BindingAddress.Parse(url);
        return IPAddress.TryParse(door.Host, out var address) && !IsOwn(address) ? $"{door.Scheme}://*:{door.Port}" : url;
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

    ServerLine LineTo(BindingAddress door, string host) => new($"{door.Scheme}://{host}:{door.Port}/", IsSecure(door) ? fingerprint : "");

    static bool IsSecure(BindingAddress door) => door.Scheme == Uri.UriSchemeHttps;

    static bool IsAnywhere(string host) => host is "*" or "+" or "[::]" or "0.0.0.0";

    /// <summary>
    /// The address of the network card that friends can reach: the one with internet access, unless that is a tunnel. On a cable between two machines
    /// no card has any.
    /// </summary>
    static string OutsideAddress()
    {
        var usual = UsualAddress();
        var addresses =
            from card in NetworkInterface.GetAllNetworkInterfaces()
            where card.OperationalStatus is OperationalStatus.Up or OperationalStatus.Unknown
            let ways = card.GetIPProperties()
            from address in ways.UnicastAddresses.Select(static own => own.Address)
            where address.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(address)
            orderby card.NetworkInterfaceType is NetworkInterfaceType.Ethernet or NetworkInterfaceType.Wireless80211 descending,
                address.Equals(usual) descending, ways.GatewayAddresses.Count > 0 descending
            select address;
        return $"{addresses.FirstOrDefault(IPAddress.Loopback)}";
    }

    static IPAddress? UsualAddress()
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
