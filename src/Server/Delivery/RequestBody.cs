using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

static class RequestBody
{
    /// <summary>The server itself ends requests whose body is too long.</summary>
    public static async Task<byte[]> ReadBody(this HttpContext http)
    {
        using var body = new MemoryStream();
        await http.Request.Body.CopyToAsync(body);
        return body.ToArray();
    }

    public static async Task<IFormCollection> ReadForm(this HttpContext http) =>
        http.Request.HasFormContentType ? await http.Request.ReadFormAsync() : FormCollection.Empty;
}
