using System.Text.Json;
using System.Text.Json.Nodes;
using Lib;

namespace Morvesk.Server.Tests;

/// <summary>Talks to a server as the game does, and merges every answer into one pool.</summary>
sealed class ScriptedGame(string address) : IDisposable
{
    static readonly string[] sessionlessMethods = ["Connection/get", "login/isUnderMaintenance", "login/getNativeToken", "login/Login"];

    readonly HttpClient http = new();
    ResponseObject answers = new();
    int calls;

    public string Address => address;

    /// <summary>The server's answers since the last <see cref="Start"/>, merged.</summary>
    public DATAPOOL Pool => answers.result;

    public ResponseError Error => answers.error!;

    public string Uuid { get; set; } = $"{Guid.NewGuid()}";
    public string Session { get; private set; } = "";
    public JsonRPC SessionTransport { get; private set; } = new();
    public string DataVersion { get; set; } = "";

    /// <summary>From the title screen to the start page, as a new player or a known one.</summary>
    public async Task Start()
    {
        (answers, DataVersion) = (new ResponseObject(), "");
        await Call("login/getNativeToken");
        await OpenSessionAndGetError(Pool.native_token);
        await Call("login/Login", new { nsid = Session });
        await (Pool.create ? Call("login/Register", new { name = "Liu" }) : Call("login/userLogin"));
        await Call("Top/index");
        DataVersion = Pool.version!.data_version;
        await Call("Home/index");
    }

    /// <returns>What the account service says if it refuses; empty if the session is open.</returns>
    public async Task<string> OpenSessionAndGetError(string token)
    {
        var body = new ByteArrayContent(Json.WriteUtf8(new NativeSessionRequest { UUID = Uuid, deviceType = 2, nativeToken = token }));
        body.Headers.TryAddWithoutValidation("Content-Type", "application/json; charset=UTF-8;Accept-Encoding: gzip");
        var text = await (await http.PostAsync(address + "account/session", body)).Content.ReadAsStringAsync();
        if (text.Contains("[E"))
            return text;

        var session = Json.Read<NativeSessionResponse>(text);
        (Session, SessionTransport) = (session.nativeSessionId, new JsonRPCVostra(session.nativeSessionId, session.sharedSecurityKey));
        return "";
    }

    /// <param name="method">Of the game server.</param>
    /// <param name="key">The same for all attempts at one call.</param>
    /// <exception cref="InvalidOperationException">The server refuses.</exception>
    public async Task Call(string method, object? parameters = null, string? key = null)
    {
        if (await CallAndGetError(method, parameters, key) is { } code)
            throw new InvalidOperationException($"{method}: {code} {Error.desc}");
    }

    /// <returns>The error code; null if the call succeeds.</returns>
    public async Task<string?> CallAndGetError(string method, object? parameters = null, string? key = null)
    {
        var transport = sessionlessMethods.Contains(method) ? new JsonRPC() : SessionTransport;
        using var answer = await Post(transport.Encode(CreateRequest(method, parameters)), transport.ContentType, key);
        answer.EnsureSuccessStatusCode();
        Json.ReadInto(answers, transport.Decode(await answer.Content.ReadAsByteArrayAsync()));
        return answers.error!.code is null ? null : answers.error.server_error_code;
    }

    public string CreateRequest(string method, object? parameters = null)
    {
        var param = JsonSerializer.SerializeToNode(parameters ?? new { })!.AsObject();
        var sender = new { Pool.common!.uid, Pool.common.sid, device = 2, Pool.common.scnt, av = "1.0", dv = DataVersion };
        foreach (var (name, value) in JsonSerializer.SerializeToNode(sender)!.AsObject())
            param.TryAdd(name, value?.DeepClone());
        return new JsonObject { ["jsonrpc"] = "2.0", ["method"] = method, ["param_s"] = param, ["id"] = ++calls }.ToJsonString();
    }

    public async Task<HttpResponseMessage> Post(byte[] body, string contentType, string? key = null)
    {
        var request = new HttpRequestMessage(HttpMethod.Post, address) { Content = new ByteArrayContent(body) };
        request.Content.Headers.TryAddWithoutValidation("Content-Type", contentType);
        request.Headers.Add(JsonRPC.CallKeyHeader, key ?? $"{Guid.NewGuid()}");
        return await http.SendAsync(request);
    }

    /// <returns>The page that comes back.</returns>
    public async Task<string> PostForm(string path, params (string Name, string Value)[] fields)
    {
        var form = new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Name, field.Value)));
        return await (await http.PostAsync(address + path, form)).Content.ReadAsStringAsync();
    }

    /// <summary>What the player is and owns, according to the answers so far. Only <see cref="Start"/> renews all of it.</summary>
    public string PlayerState => Json.Write(new Dictionary<string, object?> { ["pc"] = Pool.pc, ["cards"] = Pool.user_cards, ["decks"] = Pool.user_decks });

    /// <summary>How many the player had at the last <see cref="Start"/>.</summary>
    public int CountCopies(int card) => Pool.user_cards!.FirstOrDefault(owned => owned.card_id == card)?.card_num ?? 0;

    public void Dispose() => http.Dispose();
}
