namespace Lib;

/// <summary>Ensures that nobody can read or change what the game sends and receives.</summary>
public static class WebAddress
{
    /// <returns>Null if the text is not an address, or not a safe one: a server on another machine must use HTTPS.</returns>
    public static Uri? ParseSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback))
            ? uri
            : null;
}
