using System.Reflection;
using System.Reflection.Emit;
using System.Text.RegularExpressions;
using Lib;
using Morvesk.Server;

namespace Morvesk.Tests;

/// <summary>Game and server know each other's calls by name alone, so the compiler does not see when one of them changes a name.</summary>
public sealed partial class AgreementTests
{
    const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    static readonly Dictionary<short, OpCode> steps = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(step => step.Value);

    [Fact]
    public void The_server_knows_every_call_of_the_game_and_gets_all_its_parameters()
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

    /// <summary>The names of calls that occur in the code of a method, each with the type of the parameters that go along.</summary>
    static IEnumerable<(string Method, Type Param)> CallsIn(MethodInfo method)
    {
        string? name = null;
        foreach (var (step, token) in StepsOf(method))
        {
            if (step == OpCodes.Ldstr && method.Module.ResolveString(token) is var text && CallName().IsMatch(text))
            {
                if (name is not null)
                    yield return (name, typeof(BaseParam));
                name = text;
            }
            else if (name is not null && step.OperandType == OperandType.InlineMethod
                && method.Module.ResolveMethod(token, method.DeclaringType!.GetGenericArguments(), method.GetGenericArguments()) is MethodInfo called
                && called.GetGenericArguments() is [var param] && param.IsAssignableTo(typeof(BaseParam)))
            {
                yield return (name, param);
                name = null;
            }
        }
        if (name is not null)
            yield return (name, typeof(BaseParam));
    }

    /// <summary>The compiled steps of a method, each with the number behind it.</summary>
    static IEnumerable<(OpCode Step, int Token)> StepsOf(MethodInfo method)
    {
        const byte longCode = 0xFE;
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var at = 0; at < code.Length;)
        {
            var step = steps[code[at] == longCode ? unchecked((short)(longCode << 8 | code[at + 1])) : code[at]];
            at += step.Size;
            var token = at + sizeof(int) <= code.Length ? BitConverter.ToInt32(code, at) : 0;
            yield return (step, token);
            at += step.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => sizeof(int) * (1 + token),
                _ => sizeof(int),
            };
        }
    }

    [GeneratedRegex("^[A-Za-z]+/[A-Za-z]+$")]
    private static partial Regex CallName();
}
