using Morvesk.Arena.Scenarios;
using Morvesk.Content.Data;

namespace Morvesk.Rules.Tests;

public class ScenarioTests
{
    public static TheoryData<string> Files => [.. Directory.GetFiles("Scenarios").Select(file => Path.GetFileName(file)).Order()];

    [Theory]
    [MemberData(nameof(Files))]
    public void Happens_as_written(string file)
    {
        var difference = new Scenario(File.ReadAllText(Path.Combine("Scenarios", file)), GameData.Build).Run();
        Assert.True(difference == null, difference);
    }
}
