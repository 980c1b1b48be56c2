using System.Net;
using System.Text.Json;
using Morvesk;

namespace Lib;

/// <summary>
/// Calls the game server. Its answers are merged into <c>stage.DATA</c>, where the callers find them. What goes wrong is shown to the
/// player here, so a caller only learns that the call has failed.
/// </summary>
public sealed class RPCClient(Stage stage) : Owner(stage)
{
    public const int DEVICE_TYPE = 2;
    const string NetworkError = "NETWORK_ERROR";

    const int MaxAttempts = 3;
    const float RetryDelay = 10;

    /// <summary>Methods that are called before the game has master data, or to ask for their version.</summary>
    static readonly string[] MethodsWithoutDataVersion =
    [
        "Connection/get", "login/isUnderMaintenance", "login/getNativeToken", "login/Login", "login/Register", "login/userLogin", "Top/index",
    ];

    readonly ServerErrorDialogs errorDialogs = new(stage);
    int id = 1;
    int runningCalls;

    /// <summary>How long the server may take for one answer.</summary>
    public static TimeSpan AnswerTimeout { get; } = TimeSpan.FromSeconds(10);

    /// <summary>How long the server may take to answer a call that can wait until another time.</summary>
    static readonly TimeSpan ShortTimeout = TimeSpan.FromSeconds(3);

    /// <summary>The session that the account service has opened; empty without one.</summary>
    public string nativesettionid { get; set; } = "";

    /// <summary>The key that came with the session.</summary>
    public string SSK { private get; set; } = "";

    /// <summary>Runs before an error without special handling is shown. Rooms are left then.</summary>
    public Action? DisconnectRoom { get; set; }

    /// <summary>The notice that explains to the player why there is no answer.</summary>
    public static string GetNoticeId(Exception error) => (error as WebRequestErrorException)?.Answer?.StatusCode switch
    {
        HttpStatusCode.InternalServerError => "SERVER_ERROR",
        HttpStatusCode.InsufficientStorage => "DISK_FULL",
        _ => NetworkError,
    };

    /// <summary>Forgets all answers, and the calls that are still pending. Every login begins with this.</summary>
    public void Initialize()
    {
        StopRoutines();
        Stage.Register(new DATAPOOL { common = new() });
    }

    /// <summary>
    /// Calls a method of the server. The call belongs to the client: a screen that closes meanwhile does not keep the answer from
    /// being merged.
    /// </summary>
    /// <param name="param">The sender's data are filled in here.</param>
    /// <param name="errorHandler">Can handle a known error itself; if it returns null, the usual handling follows.</param>
    /// <param name="onSuccess">Further steps to apply the answer before the caller goes on.</param>
    /// <exception cref="ReportedFailure">The call has failed. The message is the id of the notice that the player saw.</exception>
    /// <exception cref="SceneTitleException">The player has gone back to the title.</exception>
    public Routine Request<T>(
        string method, T param, Func<staticdata.ErrorListData, Task?>? errorHandler = null, RPCType type = RPCType.Vostra, params Action[] onSuccess)
        where T : BaseParam, new()
    {
        var request = CreateRequest(method, param);
        return Run(() => Call(request, errorHandler, type, onSuccess));
    }

    /// <summary>
    /// Calls a method without disturbing the player: no lock, no notice. It gives up after a few tries.
    /// </summary>
    /// <returns>Whether the server has done what it was asked.</returns>
    public Routine<bool> RequestSilently<T>(string method, T param) where T : BaseParam, new()
    {
        var request = CreateRequest(method, param);
        return Run(async () =>
        {
            try
            {
                return IsAccepted(request, await SendAndMerge(request, RPCType.Vostra, isSilent: true));
            }
            catch (ReportedFailure)
            {
                return false;
            }
        });
    }

    /// <summary>Calls a method while the player waits for something else: it is tried once, without notice, and only for a few seconds.</summary>
    /// <exception cref="ReportedFailure">The server refuses or does not answer. The player is not told.</exception>
    public Routine RequestOnceSilently<T>(string method, T param) where T : BaseParam, new()
    {
        var request = CreateRequest(method, param);
        return Run(async () =>
        {
            var error = await SendAndMerge(request, RPCType.Vostra, isSilent: true, isSingleAttempt: true);
            if (!IsAccepted(request, error))
                throw new ReportedFailure(error.server_error_code);
        });
    }

    async Task Call(RequestObject<BaseParam> request, Func<staticdata.ErrorListData, Task?>? errorHandler, RPCType type, Action[] onSuccess)
    {
        ChangeRunningCalls(1);
        try
        {
            var error = await SendAndMerge(request, type);
            if (IsAccepted(request, error))
            {
                foreach (var action in onSuccess)
                    action();
                return;
            }

            if (await errorDialogs.Show(error, errorHandler) is { } noticeid)
                throw new ReportedFailure(noticeid);
        }
        finally
        {
            ChangeRunningCalls(-1);
        }

        // Another screen takes over. Callers that still wait here end with the old screens.
        await For(new TaskCompletionSource().Task);
    }

    bool IsAccepted(RequestObject<BaseParam> request, ResponseError error)
    {
        if (error.code is not null)
            Stage.Log.Write("call", $"{request.method} was refused: {error.server_error_code} {error.desc}");
        return error.code is null;
    }

    /// <summary>Tries until the server has answered or the player gives up. A silent call gives up by itself.</summary>
    async Task<ResponseError> SendAndMerge(RequestObject<BaseParam> request, RPCType type, bool isSilent = false, bool isSingleAttempt = false)
    {
        var transport = type == RPCType.Base64 ? new JsonRPC() : new JsonRPCVostra(nativesettionid, SSK);
        var headers = new Dictionary<string, string>
        {
            ["Content-Type"] = transport.ContentType,
            // A lost answer looks like a lost call. By this key the server knows that it has already acted.
            [JsonRPC.CallKeyHeader] = Guid.NewGuid().ToString(),
        };
        if (request.param_s.dv is not "")
            request.param_s.av += await For(Stage.RulesVersionSuffix.Compute());
        while (true)
        {
            try
            {
                return Merge(transport.Decode(await Send(request, transport, headers, isSingleAttempt)));
            }
            catch (Exception error) when (error is WebRequestErrorException or FormatException or JsonException)
            {
                Stage.Log.Write("call", $"{request.method} got no answer: {error.Message}");
                var notice = GetNoticeId(error);
                if (isSilent || !await Stage.CallScreens.Confirm(notice))
                    throw new ReportedFailure(notice, error);
            }
        }
    }

    async Task<byte[]> Send(RequestObject<BaseParam> request, JsonRPC transport, Dictionary<string, string> headers, bool isSingleAttempt)
    {
        for (var attempt = 1; ; attempt++)
        {
            request.id = ++id;
            Stage.Log.Write("call", $"{request.method} {request.id}");
            try
            {
                var body = transport.Encode(Json.Write(request));
                return (await Stage.WebRequest.Post(Stage.DefineURL.GAMESERVER_URL, body, headers, timeout: isSingleAttempt ? ShortTimeout : AnswerTimeout)).Bytes;
            }
            catch (WebRequestErrorException error) when (!isSingleAttempt && attempt < MaxAttempts && GetNoticeId(error) == NetworkError)
            {
                await RealSeconds(RetryDelay);
            }
        }
    }

    ResponseError Merge(string json)
    {
        // The error is read afresh each time: another call may fail at the same moment.
        var answer = new ResponseObject { result = Stage.DATA };
        Json.ReadInto(answer, json);
        Stage.TimeUtil.UpdateTime();
        return answer.error ?? throw new JsonException("The answer does not say how the call ended.");
    }

    /// <summary>Adds the sender's data, as the latest answer gave them.</summary>
    RequestObject<BaseParam> CreateRequest<T>(string method, T original) where T : BaseParam, new()
    {
        // The caller may go on changing its lists while we try again.
        var param = Json.Read<T>(Json.WriteUtf8(original));
        var sender = Stage.DATA.common ??= new();
        (param.uid, param.sid, param.scnt) = (sender.uid, sender.sid, sender.scnt);
        param.device = DEVICE_TYPE;
        param.av = Stage.Device.Version;
        param.dv = MethodsWithoutDataVersion.Contains(method) ? "" : Stage.LocalStore.GetStaticDataVersion();
        return new() { method = method, param_s = param };
    }

    void ChangeRunningCalls(int change)
    {
        var wasLocked = runningCalls > 0;
        runningCalls += change;
        if (wasLocked != runningCalls > 0)
            Stage.CallScreens.SetLocked(runningCalls > 0);
    }
}
