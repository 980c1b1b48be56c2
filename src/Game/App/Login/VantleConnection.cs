using System.Text.Json;
using System.Text.RegularExpressions;
using Lib;

namespace Morvesk;

/// <summary>Opens sessions with the account service, which tell the game server who is playing.</summary>
public sealed partial class VantleConnection(Stage stage)
{
    /// <summary>The service expects exactly this, though it is not a valid media type.</summary>
    static readonly Dictionary<string, string> Headers = new() { ["Content-Type"] = "application/json; charset=UTF-8;Accept-Encoding: gzip" };

    /// <summary>Stores the session in the game server's client, or none if the service refuses.</summary>
    /// <exception cref="ReportedFailure">The service does not answer, and the player has given up.</exception>
    public async Task GetNativeSession() => await stage.RPCClient.Run(OpenSession); // stops together with the client's own calls

    async Task OpenSession()
    {
        // An older session must not pass for the new one.
        var client = stage.RPCClient;
        (client.nativesettionid, client.SSK) = ("", "");
        var request = Json.WriteUtf8(new NativeSessionRequest
        {
            UUID = stage.LocalStore.GetUUID(), deviceType = RPCClient.DEVICE_TYPE, nativeToken = stage.DATA.native_token,
        });
        var session = Read(await stage.CallScreens.RunLocked(() => GetResponse(request)));
        (client.nativesettionid, client.SSK) = (session.nativeSessionId, session.sharedSecurityKey);
    }

    async Task<WebAnswer> GetResponse(byte[] request)
    {
        while (true)
        {
            try
            {
                return await stage.WebRequest.Post(stage.DefineURL.PLON_VANTLE_URL, request, Headers, timeout: RPCClient.AnswerTimeout);
            }
            catch (WebRequestErrorException error)
            {
                stage.Log.Write("session", error.Message);
                var notice = RPCClient.GetNoticeId(error);
                if (!await stage.CallScreens.Confirm(notice))
                    throw new ReportedFailure(notice, error);
            }
        }
    }

    NativeSessionResponse Read(WebAnswer answer)
    {
        try
        {
            if (answer.Headers.GetValueOrDefault("Content-Encoding") == "gzip")
                return Json.Read<NativeSessionResponse>(Gzip.GzipDecode(answer.Bytes));
            return Refusals().IsMatch(answer.Text) ? new() { resultcode = answer.Text } : Json.Read<NativeSessionResponse>(answer.Text);
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            stage.Log.Write("session", $"The account service is talking nonsense: {error.Message}");
            return new();
        }
    }

    /// <summary>The service's refusals, anywhere in its answer.</summary>
    [GeneratedRegex(@"\[E(0101|0102|0103|0104|0201|0998|0999|1001|2001)\]")]
    private static partial Regex Refusals();
}
