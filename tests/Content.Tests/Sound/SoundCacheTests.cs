using Morvesk.Content.Sound;
using Xunit;

namespace Morvesk.Content.Tests.Sound;

public sealed class SoundCacheTests : IDisposable
{
    const int Thunder = 274;
    readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_comes_from_the_disk_is_what_was_rendered()
    {
        var fresh = Sounds.Render(Thunder)!;
        new SoundCache(folder).GetOrCreate(Thunder);
        var file = Assert.Single(GetFiles());
        var writeTime = File.GetLastWriteTimeUtc(file);

        Assert.Equal(fresh.Samples, GetSamples(new SoundCache(folder).GetOrCreate(Thunder)));
        Assert.Equal(writeTime, File.GetLastWriteTimeUtc(file));
        Assert.True(new FileInfo(file).Length < fresh.Samples.Length * 0.7);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(500)]
    [InlineData(-1)]
    public void A_damaged_file_is_made_again(int length)
    {
        var samples = GetSamples(new SoundCache(folder).GetOrCreate(Thunder));
        var file = Assert.Single(GetFiles());
        var bytes = File.ReadAllBytes(file);
        File.WriteAllBytes(file, length >= 0 ? bytes[..length] : [.. bytes.Select((value, index) => index == 2000 ? (byte)~value : value)]);

        Assert.Equal(samples, GetSamples(new SoundCache(folder).GetOrCreate(Thunder)));
        Assert.Equal(bytes, File.ReadAllBytes(file));
    }

    [Fact]
    public void Without_a_folder_every_sound_still_plays()
    {
        var occupied = Path.Combine(folder, "file");
        File.WriteAllText(occupied, "");
        Assert.NotNull(new SoundCache(occupied).GetOrCreate(Thunder));
    }

    [Fact]
    public void Sounds_of_older_builds_are_removed_and_nothing_else()
    {
        var older = folder + "/sounds-0123456789ab";
        var other = folder + "/saves";
        Directory.CreateDirectory(older);
        Directory.CreateDirectory(other);
        _ = new SoundCache(folder);
        Assert.False(Directory.Exists(older));
        Assert.True(Directory.Exists(other));
    }

    static byte[] GetSamples(StoredSound? sound) => [.. sound!.Chunks.SelectMany(piece => piece)];

    string[] GetFiles() => Directory.GetFiles(folder, "*", SearchOption.AllDirectories);
}
