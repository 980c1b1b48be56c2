using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>Receives what players send. Whatever goes wrong with it is the sender's fault.</summary>
static class RequestBody
{
    /// <summary>The server itself ends requests whose body is too long.</summary>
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
        http.Request.Body = new MemoryStream(await http.ReadBody()); // where a form ends too early, the framework's reader leaves the line in disorder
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
                http.Abort(); // or the framework would look for the rest, and complain
            throw new BadHttpRequestException(error.Message, error);
        }
    }
}
