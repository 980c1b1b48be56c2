using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using Lib;

namespace Morvesk;

/// <param name="IsInside">Whether the server runs inside this game, where no other machine can reach it.</param>
public sealed record FoundServer(ServerLine Line, bool IsInside = false);

/// <summary>The server that the game plays on, once it is found. Every connection to it has its certificate checked.</summary>
public sealed class CurrentServer
{
    volatile FoundServer? found; // connections are opened on other threads

    public bool IsInside => found?.IsInside ?? false;

    public bool IsElsewhere => found is { IsInside: false };

    public void Enter(FoundServer server) => found = server;

    /// <summary>A <see cref="RemoteCertificateValidationCallback"/>.</summary>
    public bool Accepts(object road, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        found?.Line.Accepts(((SslStream)road).TargetHostName, certificate, errors) ?? errors == SslPolicyErrors.None;
}
