using Morvesk.Desktop;

namespace Morvesk.Tests;

public sealed class LaunchTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("morvesk-launch-");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData("http://localhost:5000", true)]
    [InlineData("https://example.org/", true)]
    [InlineData("“https://example.org/”", true)] // sent by a program that curls quotes
    [InlineData("«\u00A0https://example.org/\u00A0»", true)]
    [InlineData("http://example.org", false)] // logins must not travel in readable form
    [InlineData("localhost:5000", false)]
    public void Only_safe_server_addresses_are_accepted(string address, bool isSafe)
    {
        if (isSafe)
            Assert.NotNull(Options.Parse("--server", address).Server);
        else
            Assert.Throws<FormatException>(() => Options.Parse("--server", address));
    }

    [Fact]
    public void A_line_survives_chats_and_mail()
    {
        var (address, fingerprint) = ("192.168.1.20:5443/", new string('a', 64));
        var options = Options.Parse("—server", $"“\u2060{address}#{fingerprint[..40]}\n> {fingerprint[40..]}”", "invitation=12345.\u200B");
        Assert.Equal(($"{address}#{fingerprint}", "invitation=12345"), ($"{options.Server}", options.LinkQuery));
    }

    [Theory]
    [InlineData("--data")]
    [InlineData("--data", "--tools")]
    [InlineData("--dat", "folder")]
    public void Unknown_options_and_those_without_a_value_are_refused(params string[] arguments) =>
        Assert.Throws<FormatException>(() => Options.Parse(arguments));

    [Fact]
    public async Task A_folder_belongs_to_one_game_at_a_time()
    {
        var options = Options.Parse("--data", folder.FullName, "--server", "http://localhost");
        await using (var first = new Launch())
        {
            first.Prepare(options);
            Assert.Throws<IOException>(() => new Launch().Prepare(options));
        }
        await using var next = new Launch();
        next.Prepare(options);
    }
}
