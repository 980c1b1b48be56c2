using Morvesk.Desktop;

namespace Morvesk.Tests;

public sealed class LaunchTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("morvesk-launch-");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public async Task A_folder_belongs_to_one_game_at_a_time()
    {
        var options = Options.Read("--data", folder.FullName, "--server", "http://localhost");
        await using (var first = new Launch())
        {
            first.Prepare(options);
            Assert.Throws<IOException>(() => new Launch().Prepare(options));
        }
        await using var next = new Launch();
        next.Prepare(options);
    }
}
