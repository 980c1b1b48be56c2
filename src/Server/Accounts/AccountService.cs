using System.Net;
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server;

/// <summary>Opens game sessions, and transfers players from one device to another.</summary>
sealed class AccountService(Database database, Secrets secrets, Maintenance maintenance, RateLimits limits, TimeProvider clock)
{
    // The game takes an answer that contains one of these for a refusal.
    const string InvalidDevice = "[E0101]", InvalidToken = "[E0102]";

    /// <summary>The body is JSON, whatever its Content-Type says: the game sends an invalid one.</summary>
    public async Task OpenSession(HttpContext http)
    {
        NativeSessionRequest request;
        try
        {
            request = Json.Read<NativeSessionRequest>(await http.ReadBody());
        }
        catch (JsonException)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        if (!IsValidUuid(request.UUID))
            await http.Response.WriteAsync($"{InvalidDevice} The device has no valid UUID.");
        else if (!secrets.IsValidToken(request.nativeToken, clock.GetUtcNow()))
            await http.Response.WriteAsync($"{InvalidToken} The token is not valid, or has expired.");
        else
            await http.Response.WriteAsync(Json.Write(await OpenSession(request.UUID, http.Connection.RemoteIpAddress)));
    }

    async Task<NativeSessionResponse> OpenSession(string uuid, IPAddress? sender)
    {
        limits.Sessions.Acquire(sender);
        var session = await database.Run(db => new Accounts(db, clock.GetUtcNow()).OpenSession(uuid));
        return new NativeSessionResponse { nativeSessionId = session, sharedSecurityKey = secrets.GetSessionKey(session), resultcode = "OK" };
    }

    /// <summary>Called by the player's old device.</summary>
    public async Task ShowTransferCode(HttpContext http)
    {
        if (await TryShowNotice(http))
            return;
        var uuid = (await http.ReadForm())["UUID"].ToString();
        var code = IsValidUuid(uuid) ? await database.Run(db => new Accounts(db, clock.GetUtcNow()).CreateTransferCode(uuid)) : null;
        await http.WritePage("Move to another device", code is null
            ? "<p>There is no player on this device yet.</p>"
            : $"""
               <h2>On your own server</h2>
               <p>That is ./play alone, or with your ./serve. No other server would know your code. Close them on both devices. On the new one, move this folder away and put the one from this device in its place:</p>
               <p>Linux: ~/.local/share/morvesk</p>
               <p>Windows: %LOCALAPPDATA%\morvesk</p>
               <p>macOS: ~/Library/Application Support/morvesk</p>
               <h2>On a friend's server</h2>
               <p>Your transfer code:</p>
               <h2>{code}</h2>
               <p>Keep it secret: it is the key to your player.</p>
               <p>On another device that plays on the same server, choose Transfer on the title screen before you first begin, and enter the code. Your player then leaves this device. The code is good for seven days and for one device.</p>
               """);
    }

    /// <summary>Called by the player's new device.</summary>
    public async Task Transfer(HttpContext http)
    {
        if (await TryShowNotice(http))
            return;
        var form = await http.ReadForm();
        var (uuid, code) = (form["UUID"].ToString(), form["code"].ToString());
        if (!IsValidUuid(uuid))
            await http.WritePage("Data transfer", "<p>Please open this page from the title screen of the game.</p>");
        else if (code is not "" && await Transfer(uuid, code, http.Connection.RemoteIpAddress))
            await http.WritePage("Data transfer", "<p>Welcome back! Close this page and tap the title screen to begin.</p>");
        else
            await http.WritePage("Data transfer",
                $"""
                 <p>{(code is "" ? "On your old device, choose Transfer under Other. Then enter the code that it shows." : "This code is not valid on this server. Please check it and try again.")}</p>
                 <form method="post">
                 <input type="hidden" name="UUID" value="{WebUtility.HtmlEncode(uuid)}">
                 <input type="text" name="code" maxlength="20" value="{WebUtility.HtmlEncode(code)}">
                 <input type="submit" value="Transfer">
                 </form>
                 """);
    }

    Task<bool> Transfer(string uuid, string code, IPAddress? sender)
    {
        limits.Sessions.Acquire(sender);
        return database.Run(db => new Accounts(db, clock.GetUtcNow()).Transfer(uuid, code));
    }

    async Task<bool> TryShowNotice(HttpContext http)
    {
        if (maintenance.Notice is not var (title, text))
            return false;
        await http.WritePage(WebUtility.HtmlEncode(title), $"<p>{WebUtility.HtmlEncode(text).Replace("\n", "<br>")}</p>");
        return true;
    }

    static bool IsValidUuid(string uuid) => Guid.TryParseExact(uuid, "D", out _);
}
