using System.Reflection;
using System.Runtime.Loader;
using System.Text;
using Morvesk.Content.Data;

namespace Morvesk.Ai.Tests;

public sealed class RulesFingerprintTests
{
    static readonly string GameFingerprint = RulesFingerprint.Compute(GameData.Build());

    [Fact]
    public void Packed_and_unpacked_data_has_the_same_fingerprint() =>
        Assert.Equal(GameFingerprint, RulesFingerprint.Compute(MasterFile.Unpack(MasterFile.Pack(GameData.Build(), "1"), "1")));

    [Fact]
    public void One_unit_that_strikes_harder_is_noticed()
    {
        var data = GameData.Build();
        Array.Find(data.sd_Card, card => card.ID == data.sd_EnemyDeck[0].deck[0])!.atk++;
        Assert.NotEqual(GameFingerprint, RulesFingerprint.Compute(data));
    }

    [Fact]
    public void Unplayable_data_has_another_fingerprint()
    {
        var data = GameData.Build();
        data.sd_EnemyDeck = [];
        Assert.NotEqual(GameFingerprint, RulesFingerprint.Compute(data));
    }

    /// <summary>All of these copies fight alike, so no battle would show the difference.</summary>
    [Theory]
    [InlineData("Morvesk.Rules", "sealed class", "SEALED CLASS", false)]
    [InlineData("Morvesk.Ai", "sealed class", "SEALED CLASS", false)]
    [InlineData("Morvesk.Rules", " // ", " //!", true)]
    public void Any_change_to_the_rules_is_noticed_except_to_comments(string project, string original, string replacement, bool hasSameFingerprint)
    {
        var copy = new PatchedAssemblies(project, original, replacement).LoadFromAssemblyName(typeof(RulesFingerprint).Assembly.GetName());
        var fingerprint = copy.GetType(typeof(RulesFingerprint).FullName!)!
            .GetMethod(nameof(RulesFingerprint.Compute), [typeof(DATAPOOL)])!.Invoke(null, [GameData.Build()]);
        Assert.Equal(hasSameFingerprint, GameFingerprint.Equals(fingerprint));
    }

    /// <summary>A second copy of rules and computer, one of them written differently.</summary>
    sealed class PatchedAssemblies(string project, string original, string replacement) : AssemblyLoadContext(null)
    {
        protected override Assembly? Load(AssemblyName name)
        {
            if (name.Name is not ("Morvesk.Rules" or "Morvesk.Ai"))
                return null;
            var file = Encoding.Latin1.GetString(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, $"{name.Name}.dll")));
            return LoadFromStream(new MemoryStream(Encoding.Latin1.GetBytes(name.Name == project ? file.Replace(original, replacement) : file)));
        }
    }
}
