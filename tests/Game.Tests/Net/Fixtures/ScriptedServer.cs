using System.Net;
using System.Text.Json.Nodes;
using Lib;

namespace Morvesk.Tests;

/// <summary>Stands in for the game server: a test says what it answers and reads what it was asked.</summary>
sealed class ScriptedServer : HttpMessageHandler
{
    public const string Session = "session", Key = "key";

    readonly List<ReceivedCall> calls = [];

    /// <summary>All tries that reached the server.</summary>
    public IReadOnlyList<ReceivedCall> Calls
    {
        get
        {
            lock (calls)
                return [.. calls];
        }
    }

    /// <summary>The members of the answer besides its error, for the number of the try. None: the answer is lost.</summary>
    public Func<int, string?> Result { get; set; } = _ => "{}";

    /// <summary>With this code the server refuses.</summary>
    public string? Refusal { get; set; }

    public HttpStatusCode Status { get; set; } = HttpStatusCode.OK;

    /// <summary>Holds all answers back until it ends.</summary>
    public Task Delay { get; set; } = Task.CompletedTask;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var content = request.Content!;
        JsonRPC transport = content.Headers.GetValues("Content-Type").Single() == "text/plain" ? new JsonRPC() : new JsonRPCVostra(Session, Key);
        var json = JsonNode.Parse(transport.Decode(await content.ReadAsByteArrayAsync(cancellationToken)))!;
        var call = new ReceivedCall((string)json["method"]!, (int)json["id"]!, json["param_s"]!.AsObject(), content.Headers.GetValues(JsonRPC.CallKeyHeader).Single());
        var (refusal, status, delay) = (Refusal, Status, Delay); // the test may change them as soon as it sees the call
        int number;
        lock (calls)
        {
            calls.Add(call);
            number = calls.Count;
        }

        await delay.WaitAsync(cancellationToken);
        if (Result(number) is not { } result)
            throw new HttpRequestException("The connection is gone.");
        var error = Json.Write(new ResponseError { code = refusal, server_error_code = refusal ?? "", title = "Repairs", desc = "Until noon", error_param = "7" });
        return new(status) { Content = new ByteArrayContent(transport.Encode($$"""{"result":{{result}},"error":{{error}}}""")) };
    }

    /// <summary>One try.</summary>
    public sealed record ReceivedCall(string Method, int Id, JsonObject Param, string Key);
}
