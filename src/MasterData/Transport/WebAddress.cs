namespace Lib;

/// <summary>What the game sends and receives must be neither read nor changed on the way.</summary>
public static class WebAddress
{
    /// <returns>None for a text that is no address, or not a safe one: a server on another machine must use HTTPS.</returns>
    public static Uri? Safe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback))
            ? uri
            : null;
}
