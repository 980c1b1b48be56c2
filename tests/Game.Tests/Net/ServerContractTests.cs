using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Lib;
using Morvesk.Server;

namespace Morvesk.Tests;

/// <summary>Game and server know each other's calls by name alone, so the compiler sees neither a changed name nor the wrong parameters.</summary>
public sealed partial class ServerContractTests
{
    const BindingFlags OwnMembers = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    static readonly Assembly[] game = [typeof(ServerCalls).Assembly, typeof(RPCBattle).Assembly, typeof(AppStageExtensions).Assembly];

    [Fact]
    public void The_server_knows_every_call_of_the_game()
    {
        var calls = game.SelectMany(GetLiterals).Where(text => CallName().IsMatch(text)).ToArray();
        Assert.NotEmpty(calls);
        Assert.All(calls, call => Assert.True(Methods.All.ContainsKey(call), $"The game calls \"{call}\", which Methods.cs of the server does not list."));
    }

    [Fact]
    public void The_server_reads_the_record_that_the_game_sends()
    {
        var sentRecords = game.SelectMany(assembly => assembly.GetTypes()).SelectMany(type => type.GetMethods(OwnMembers)).SelectMany(FindCalls)
            .ToLookup(call => call.Name, call => call.Param.Name);
        // TurnReports creates its record earlier, for two ways to send it.
        Assert.All(Methods.All.Where(method => method.Value.Param != typeof(BaseParam) && method.Key != "Battle/turnend"),
            method => Assert.Equal([method.Value.Param.Name], sentRecords[method.Key].Distinct()));
    }

    /// <summary>The names of calls in the compiled code of a method, each with the record that is created right after it.</summary>
    static IEnumerable<(string Name, Type Param)> FindCalls(MethodInfo method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var offset = 0; offset + 10 <= code.Length; offset++)
            if (code[offset] == OpCodes.Ldstr.Value && code[offset + 4] == 0x70 && code[offset + 5] == OpCodes.Newobj.Value
                && method.Module.ResolveString(BitConverter.ToInt32(code, offset + 1)) is var text && CallName().IsMatch(text))
                yield return (text, method.Module.ResolveMethod(BitConverter.ToInt32(code, offset + 6))!.DeclaringType!);
    }

    /// <summary>Every text that occurs in the code of an assembly.</summary>
    static IEnumerable<string> GetLiterals(Assembly assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var metadata = file.GetMetadataReader();
        for (var text = metadata.GetNextHandle(default(UserStringHandle)); !text.IsNil; text = metadata.GetNextHandle(text))
            yield return metadata.GetUserString(text);
    }

    [GeneratedRegex("^[A-Za-z]+/[A-Za-z]+$")]
    private static partial Regex CallName();
}
