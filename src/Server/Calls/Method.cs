using System.Text.Json;
using Lib;

namespace Morvesk.Server;

/// <summary>A method of the game server.</summary>
/// <param name="IsKeyed">It takes calls of an account session only, and knows from it who calls.</param>
/// <param name="Param">What it reads of a call.</param>
/// <param name="Run">Answers a call, given its JSON text.</param>
sealed record Method(bool IsKeyed, Type Param, Func<Call, string, Answer> Run)
{
    public const int UsualBody = 64 * 1024;

    /// <summary>In bytes. Whoever likes can send such bodies, many at the same time, so a method gets no more than it needs.</summary>
    public int LongestBody { get; init; } = UsualBody;

    /// <summary>Only servers with <see cref="ServerOptions.HasTools"/> know it.</summary>
    public bool IsTool { get; init; }

    /// <summary>
    /// Waits for somebody before the call has its turn, given who calls and the JSON text. Within its turn nobody can wait: all others would wait
    /// too.
    /// </summary>
    public Func<Services, string, string, Task>? Before { get; init; }

    public static Method Open(Func<Call, Answer> run) => new(false, typeof(BaseParam), (call, _) => run(call));
    public static Method Open<T>(Func<Call, T, Answer> run) where T : BaseParam, new() => new(false, typeof(T), With(run));
    public static Method Keyed(Func<Call, Answer> run) => new(true, typeof(BaseParam), (call, _) => run(call));
    public static Method Keyed<T>(Func<Call, T, Answer> run) where T : BaseParam, new() => new(true, typeof(T), With(run));

    static Func<Call, string, Answer> With<T>(Func<Call, T, Answer> run) where T : BaseParam, new() =>
        (call, json) => run(call, Read<T>(json).param_s);

    /// <exception cref="Refusal">It makes no sense.</exception>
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
