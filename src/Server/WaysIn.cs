using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Lib;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>By which lines games find a server that listens.</summary>
/// <param name="asked">The addresses at which it was told to listen. They may name a host that others know.</param>
/// <param name="bound">The same ones as they have become: they know their ports.</param>
/// <param name="fingerprint">Of its certificate; empty where the usual rules hold.</param>
sealed class WaysIn(IEnumerable<string> asked, IEnumerable<string> bound, string fingerprint)
{
    readonly (BindingAddress Asked, BindingAddress Bound)[] doors = [.. asked.Select(BindingAddress.Parse).Zip(bound.Select(BindingAddress.Parse))];

    /// <summary>Without encryption where that is possible: nobody else hears it.</summary>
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
    /// Many routers don't let those in the house reach it by the address that all others use. None where that is this machine's own, or the certificate
    /// holds for no other.
    /// </summary>
    public ServerLine? FromThisHouse
    {
        get
        {
            var (asked, bound) = doors.FirstOrDefault(door => IsSecure(door.Asked));
            return asked is null || fingerprint is "" || IsAnywhere(asked.Host) || !IsAnywhere(bound.Host) ? null : LineTo(bound, OutsideAddress());
        }
    }

    /// <summary>Where to listen for those who know the server by this address. That of a router is no card's here, but leads here all the same.</summary>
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
    /// Of the network card by which friends come: the one that leads outside, unless that is a tunnel. On a cable between two machines none does.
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
            return null; // there is no way to the internet
        }
    }
}
