using System.Reflection;
using System.Reflection.Emit;
using System.Text.RegularExpressions;
using Lib;
using Morvesk.Server;

namespace Morvesk.Tests;

/// <summary>Game and server know each other's calls by name alone, so the compiler does not see when one of them changes a name.</summary>
public sealed partial class AgreementTests
{
    const BindingFlags OwnMembers = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    static readonly Dictionary<short, OpCode> opCodes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(step => step.Value);

    [Fact]
    public void The_server_knows_every_call_of_the_game_and_gets_all_its_parameters()
    {
        var calls = ((Assembly[])[typeof(ServerCalls).Assembly, typeof(RPCBattle).Assembly, typeof(AppStageExtensions).Assembly])
            .SelectMany(assembly => assembly.GetTypes()).SelectMany(type => type.GetMethods(OwnMembers)).SelectMany(FindCalls).ToArray();
        Assert.NotEmpty(calls);
        Assert.All(calls, call => Assert.True(Methods.All.ContainsKey(call.Method), $"The game calls \"{call.Method}\", which Methods.cs of the server does not list."));

        // Several methods may read the same parameters, each a part of them.
        Assert.All(calls.GroupBy(call => Methods.All[call.Method].Param, call => call.Param), sentParams =>
        {
            var missingFields = GetFieldNames(sentParams.Key).Except(sentParams.SelectMany(GetFieldNames)).ToArray();
            Assert.True(missingFields is [], $"The server waits for {string.Join(", ", missingFields)} of {sentParams.Key.Name}, and the game sends only {string.Join(", ", sentParams.SelectMany(GetFieldNames).Distinct())}.");
        });
    }

    static IEnumerable<string> GetFieldNames(Type param) => param.GetFields().Select(field => field.Name);

    /// <summary>The names of calls that occur in the code of a method, each with the type of the parameters that go along.</summary>
    static IEnumerable<(string Method, Type Param)> FindCalls(MethodInfo method)
    {
        string? name = null;
        foreach (var (step, token) in GetInstructions(method))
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

    /// <summary>The compiled instructions of a method, each with the number behind it.</summary>
    static IEnumerable<(OpCode Step, int Token)> GetInstructions(MethodInfo method)
    {
        const byte twoBytePrefix = 0xFE;
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var at = 0; at < code.Length;)
        {
            var step = opCodes[code[at] == twoBytePrefix ? unchecked((short)(twoBytePrefix << 8 | code[at + 1])) : code[at]];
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
