using System.Net;
using Lib;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace Morvesk.Server;

/// <summary>Handles the single address that receives all calls to the game server.</summary>
sealed class GameCalls(Services services)
{
    /// <summary>The largest limit of all methods, since the whole body must arrive before the method is known.</summary>
    static readonly int MaxBodySize = Methods.All.Values.Max(method => method.MaxBodySize);

    /// <summary>Keys are stored for a day. The game's have 36 characters.</summary>
    const int MaxKeyLength = 64;

    public async Task Post(HttpContext http)
    {
        http.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize = MaxBodySize;
        var body = await http.ReadBody();
        var session = "";
        var transport = new JsonRPC();
        string request;
        try
        {
            if (http.Request.ContentType == "application/octet-stream")
            {
                session = JsonRPCVostra.ParseSessionId(body);
                transport = new JsonRPCVostra(session, services.Secrets.GetSessionKey(session));
            }
            request = transport.Decode(body);
        }
        catch (FormatException)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        var address = $"{http.Request.Scheme}://{http.Request.Host}/";
        if (!Uri.TryCreate(address, UriKind.Absolute, out _))
            throw new BadHttpRequestException("The host is not an address.");
        var answer = await Reply(request, session, http.Request.Headers[JsonRPC.CallKeyHeader].ToString(), address, http.Connection.RemoteIpAddress);
        http.Response.ContentType = transport.ContentType;
        await http.Response.Body.WriteAsync(transport.Encode(answer));
    }

    async Task<string> Reply(string json, string session, string key, string address, IPAddress? sender)
    {
        var request = new RequestObject<BaseParam>();
        try
        {
            request = Method.Read<BaseParam>(json);
            await CheckRules(request.param_s);
            if (key.Length > MaxKeyLength)
                throw new Refusal(ErrorCode.Request, message: "The key of the call is too long.");
            if (Methods.All.GetValueOrDefault(request.method)?.Before is { } wait
                && await services.Database.Run(db => FindUnansweredCaller(new(services, db, address) { Session = session }, request, key)) is { } caller)
                await wait(services, caller, json);
            return await services.Database.Run(db =>
            {
                var call = new Call(services, db, address) { Session = session, Sender = sender };
                var result = Run(call, request, json, key);
                return Write(result, new ResponseError(), request, call.HasPlayer ? call.Player.Uid : "", call.Session);
            });
        }
        catch (Refusal refusal)
        {
            return Refuse(request, refusal);
        }
    }

    /// <summary>
    /// Games that play on a remote server append a hash of their rules to their version. With different rules the server could not judge battles.
    /// With different master data the hashes can't be compared.
    /// </summary>
    async Task CheckRules(BaseParam param)
    {
        if (param.av.Split('+') is [_, var fingerprint] && param.dv == services.Content.DataVersion && fingerprint != await services.RulesFingerprint.Value)
            throw new Refusal(ErrorCode.AppVersion);
    }

    /// <returns>The method's answer as JSON fields.</returns>
    string Run(Call call, RequestObject<BaseParam> request, string json, string key)
    {
        if (!Methods.All.TryGetValue(request.method, out var method)
            || method.RequiresSession != (call.Session is not "") || method.IsTool && !services.HasTools)
            throw new Refusal(ErrorCode.Method);
        if (json.Length > method.MaxBodySize)
            throw new Refusal(ErrorCode.Request, message: "The call is too long.");
        if (request.method != Methods.Connection)
            services.Maintenance.ThrowIfClosed();
        if (!method.RequiresSession)
            return Json.Write(method.Run(call, json));

        if (AdmitOrFindAnswer(call, request, key) is { } earlier)
            return earlier;

        var result = Json.Write(method.Run(call, json));
        new MissionBoard(call).CountCall(request.method);
        call.Player.UpdateLastSeen(call.Time);
        call.SaveOthers();
        if ((call.Players.Save(call.Player) || method.KeepsAnswer) && key is not "")
            new StoredAnswers(call.Db).Store(call.Player, key, request.method, result, call.Time);
        return result;
    }

    /// <returns>The caller's uid; null if this call has been answered before.</returns>
    string? FindUnansweredCaller(Call call, RequestObject<BaseParam> request, string key) =>
        AdmitOrFindAnswer(call, request, key) is null ? call.Player.Uid : null;

    /// <returns>The stored answer if the same call was answered before.</returns>
    string? AdmitOrFindAnswer(Call call, RequestObject<BaseParam> request, string key)
    {
        Identify(call, request.param_s);
        if (call.HasPlayer)
        {
            services.Presence.RecordCall(call.Player.Uid);
            if (new StoredAnswers(call.Db).Find(call.Player, key, request.method) is { } earlier)
                return earlier;
        }
        return request.param_s.dv is "" || request.param_s.dv == call.DataVersion ? null : throw new Refusal(ErrorCode.DataVersion);
    }

    /// <summary>The session determines the caller. The ids in the request must match it.</summary>
    static void Identify(Call call, BaseParam param)
    {
        if (!call.Accounts.TryRenewSession(call.Session))
            throw new Refusal(ErrorCode.Session);
        if (call.Players.FindBySession(call.Session) is { } player)
            call.Player = player;
        if (param.sid is not "" && param.sid != call.Session || param.uid is not "" && (!call.HasPlayer || param.uid != call.Player.Uid))
            throw new Refusal(ErrorCode.Session);
    }

    string Refuse(RequestObject<BaseParam> request, Refusal refusal)
    {
        var error = new ResponseError
        {
            code = refusal.Code,
            server_error_code = refusal.Code,
            title = refusal.Title,
            desc = refusal.Text,
            error_param = refusal.Text, // some dialogs show the reason
        };
        return Write("{}", error, request, request.param_s.uid, request.param_s.sid);
    }

    string Write(string result, ResponseError error, RequestObject<BaseParam> request, string uid, string sid)
    {
        var common = new common
        {
            appver = request.param_s.av,
            dataver = services.Content.DataVersion,
            uid = uid,
            sid = sid,
            scnt = request.param_s.scnt + 1,
            time = (int)services.Clock.GetUtcNow().ToUnixTimeSeconds(),
        };
        // The result may be a stored one, so the part that is always new is inserted here.
        var rest = result is "{}" ? "}" : "," + result[1..];
        return $$"""{"jsonrpc":"2.0","result":{"common":{{Json.Write(common)}}{{rest}},"error":{{Json.Write(error)}},"id":{{request.id}}}""";
    }
}
