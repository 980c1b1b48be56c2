using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>Reads request bodies. Any failure is reported as the sender's fault.</summary>
static class RequestBody
{
    /// <summary>The web server itself rejects bodies that are too long.</summary>
    public static Task<byte[]> ReadBody(this HttpContext http) => Receive(http, async () =>
    {
        using var body = new MemoryStream();
        await http.Request.Body.CopyToAsync(body);
        return body.ToArray();
    });

    public static Task<IFormCollection> ReadForm(this HttpContext http) => Receive(http, async () =>
    {
        if (!http.Request.HasFormContentType)
            return FormCollection.Empty;
        http.Request.Body = new MemoryStream(await http.ReadBody()); // if a form is cut short, the framework's reader leaves the connection in a bad state
        return await http.Request.ReadFormAsync();
    });

    static async Task<T> Receive<T>(HttpContext http, Func<Task<T>> read)
    {
        try
        {
            return await read();
        }
        catch (Exception error) when (error is not BadHttpRequestException)
        {
            if (error is ConnectionResetException or OperationCanceledException)
                http.Abort(); // otherwise the framework would wait for the rest, and log an error
            throw new BadHttpRequestException(error.Message, error);
        }
    }
}
