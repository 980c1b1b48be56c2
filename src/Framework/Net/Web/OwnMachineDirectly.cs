using System.Net;

namespace Lib;

/// <summary>The proxy of the system for all but this machine, whose game server no proxy can reach.</summary>
sealed class OwnMachineDirectly(IWebProxy system) : IWebProxy
{
    public ICredentials? Credentials { get => system.Credentials; set => system.Credentials = value; }

    public Uri? GetProxy(Uri destination) => system.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || system.IsBypassed(host);
}
