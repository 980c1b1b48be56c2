using System.Net;

namespace Lib;

/// <summary>The system's proxy, except for this machine and the local network, whose game servers an outside proxy cannot reach.</summary>
sealed class LocalBypassProxy(IWebProxy systemProxy) : IWebProxy
{
    public ICredentials? Credentials { get => systemProxy.Credentials; set => systemProxy.Credentials = value; }

    public Uri? GetProxy(Uri destination) => systemProxy.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || systemProxy.IsBypassed(host) || IPAddress.TryParse(host.Host, out var address)
        && address.GetAddressBytes() is [10, _, _, _] or [172, >= 16 and < 32, _, _] or [192, 168, _, _] or [169, 254, _, _];
}
