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

    /// <summary>Whatever the framework finds wrong with a form is the sender's fault.</summary>
    public static async Task<IFormCollection> ReadForm(this HttpContext http)
    {
        try
        {
            return http.Request.HasFormContentType ? await http.Request.ReadFormAsync() : FormCollection.Empty;
        }
        catch (Exception error) when (error is not BadHttpRequestException)
        {
            throw new BadHttpRequestException(error.Message, error);
        }
    }
}
