using System.Text.Json;
using Lib;

namespace Morvesk.Server;

/// <summary>A method of the game server.</summary>
/// <param name="RequiresSession">Whether it requires an account session, which identifies the caller.</param>
/// <param name="Param">The type of its parameters.</param>
/// <param name="Run">Answers a call, given its JSON text.</param>
sealed record Method(bool RequiresSession, Type Param, Func<Call, string, Answer> Run)
{
    public const int DefaultMaxBodySize = 64 * 1024;

    /// <summary>In bytes. Anybody can send many such bodies at once, so each method allows no more than it needs.</summary>
    public int MaxBodySize { get; init; } = DefaultMaxBodySize;

    /// <summary>Whether it only exists on servers with <see cref="ServerOptions.HasTools"/>.</summary>
    public bool IsTool { get; init; }

    /// <summary>
    /// Whether its answer is stored even if the player's record has stayed the same. Needed where such a call may end a room or a battle: after a
    /// break in the line, an earlier try can arrive after the answer, and would end what has begun since.
    /// </summary>
    public bool KeepsAnswer { get; init; }

    /// <summary>
    /// Waits for another player before the call is processed, given the caller's uid and the JSON. Waiting during a call would block all others.
    /// </summary>
    public Func<Services, string, string, Task>? Before { get; init; }

    /// <summary>A method for calls without a session. Those with one are refused.</summary>
    public static Method Anonymous(Func<Call, Answer> run) => new(false, typeof(BaseParam), (call, _) => run(call));

    /// <inheritdoc cref="Anonymous(Func{Call, Answer})"/>
    public static Method Anonymous<T>(Func<Call, T, Answer> run) where T : BaseParam, new() => new(false, typeof(T), ParseAndRun(run));

    public static Method Authenticated(Func<Call, Answer> run) => new(true, typeof(BaseParam), (call, _) => run(call));
    public static Method Authenticated<T>(Func<Call, T, Answer> run) where T : BaseParam, new() => new(true, typeof(T), ParseAndRun(run));

    static Func<Call, string, Answer> ParseAndRun<T>(Func<Call, T, Answer> run) where T : BaseParam, new() =>
        (call, json) => run(call, Read<T>(json).param_s);

    /// <exception cref="Refusal">The JSON is invalid.</exception>
    public static RequestObject<T> Read<T>(string json) where T : BaseParam, new()
    {
        try
        {
            return Json.Read<RequestObject<T>>(json);
        }
        catch (JsonException error)
        {
            throw new Refusal(ErrorCode.Request, message: error.Message);
        }
    }
}
