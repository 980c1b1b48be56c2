using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using Lib;

namespace Morvesk;

/// <param name="IsBuiltIn">Whether the server runs inside this game, where no other machine can reach it.</param>
public sealed record FoundServer(ServerLine Line, bool IsBuiltIn = false);

/// <summary>The server that the game plays on, once it is found. Every connection to it has its certificate checked.</summary>
public sealed class CurrentServer
{
    volatile FoundServer? found; // connections are opened on other threads

    public bool IsBuiltIn => found?.IsBuiltIn ?? false;

    public bool IsRemote => found is { IsBuiltIn: false };

    public void Set(FoundServer server) => found = server;

    /// <summary>A <see cref="RemoteCertificateValidationCallback"/>.</summary>
    public bool ValidateCertificate(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        found?.Line.Accepts(((SslStream)sender).TargetHostName, certificate, errors) ?? errors == SslPolicyErrors.None;
}
