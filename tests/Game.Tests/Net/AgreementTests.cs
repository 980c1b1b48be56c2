using System.Reflection;
using System.Text.RegularExpressions;
using Lib;
using Morvesk.Server;

namespace Morvesk.Tests;

/// <summary>Game and server know each other's calls by name alone, so the compiler does not see when one of them changes a name.</summary>
public sealed partial class AgreementTests
{
    const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    [Fact]
    public void The_server_knows_every_call_of_the_game_and_hears_what_it_asks_for()
    {
        var calls = ((Assembly[])[typeof(ServerCalls).Assembly, typeof(RPCBattle).Assembly, typeof(AppOfStage).Assembly])
            .SelectMany(assembly => assembly.GetTypes()).SelectMany(type => type.GetMethods(Own)).SelectMany(CallsIn).ToArray();
        Assert.NotEmpty(calls);
        Assert.All(calls, call => Assert.True(Methods.All.ContainsKey(call.Method), $"The game calls \"{call.Method}\", which Methods.cs of the server does not list."));

        // Several methods may read the same parameters, each a part of them.
        Assert.All(calls.GroupBy(call => Methods.All[call.Method].Param, call => call.Param), said =>
        {
            var unsaid = FieldsOf(said.Key).Except(said.SelectMany(FieldsOf)).ToArray();
            Assert.True(unsaid is [], $"The server waits for {string.Join(", ", unsaid)} of {said.Key.Name}, and the game sends only {string.Join(", ", said.SelectMany(FieldsOf).Distinct())}.");
        });
    }

    static IEnumerable<string> FieldsOf(Type param) => param.GetFields().Select(field => field.Name);

    /// <summary>The names of calls that stand in the code of a method, each with the type of the parameters that go along.</summary>
    static IEnumerable<(string Method, Type Param)> CallsIn(MethodInfo method)
    {
        const byte loadText = 0x72, call = 0x28, callVirtual = 0x6F; // each with a token behind it
        const int text = 0x70, genericMethod = 0x2B;
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        string? name = null;
        for (var at = 0; at + sizeof(int) < code.Length; at++)
        {
            var token = BitConverter.ToInt32(code, at + 1);
            if (code[at] == loadText && token >> 24 == text && CallName().IsMatch(method.Module.ResolveString(token)))
            {
                if (name is not null)
                    yield return (name, typeof(BaseParam));
                name = method.Module.ResolveString(token);
            }
            else if (name is not null && code[at] is call or callVirtual && token >> 24 == genericMethod
                && method.Module.ResolveMethod(token)!.GetGenericArguments() is [var param] && param.IsAssignableTo(typeof(BaseParam)))
            {
                yield return (name, param);
                name = null;
            }
        }
        if (name is not null)
            yield return (name, typeof(BaseParam));
    }

    [GeneratedRegex("^[A-Za-z]+/[A-Za-z]+$")]
    private static partial Regex CallName();
}
