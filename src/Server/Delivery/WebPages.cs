using System.Reflection;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Morvesk.Server;

/// <summary>The texts in the folders Pages and News, which are built into the program.</summary>
static class WebPages
{
    /// <param name="path">Includes the folder.</param>
    public static string? Read(string path)
    {
        using var page = Assembly.GetExecutingAssembly().GetManifestResourceStream(path);
        return page is null ? null : new StreamReader(page).ReadToEnd();
    }

    public static async Task Send(HttpContext http)
    {
        if (Read($"Pages/{http.GetRouteValue("name")}") is { } page)
            await http.WriteHtml(page);
        else
            http.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    /// <summary>For pages whose content depends on the request. The title and the content are HTML.</summary>
    public static Task WritePage(this HttpContext http, string title, string content) => http.WriteHtml(
        $"""
         <!doctype html>
         <html lang="en">
         <meta charset="utf-8">
         <title>{title}</title>
         <h1>{title}</h1>
         {content}
         </html>
         """);

    static Task WriteHtml(this HttpContext http, string page)
    {
        http.Response.ContentType = "text/html; charset=utf-8";
        return http.Response.WriteAsync(page);
    }
}
