using System.Collections.Concurrent;
using Morvesk.Content.Sound.Cues;

namespace Morvesk.Content.Sound;

/// <summary>
/// Keeps rendered sounds as files, so that each is made once. Another build of the game makes its own and removes the older
/// ones. Without room on the disk everything still sounds, only later.
/// </summary>
public sealed class SoundCache
{
    const string Prefix = "sounds-";
    static readonly string Build = Prefix + typeof(SoundCache).Module.ModuleVersionId.ToString("N")[..12];

    readonly string folder;
    readonly ConcurrentDictionary<(int Cue, int Take), Lock> making = new();

    public SoundCache(string folder)
    {
        this.folder = Path.Combine(folder, Build);
        Quietly(() =>
        {
            Directory.CreateDirectory(this.folder);
            foreach (var older in Directory.GetDirectories(folder, Prefix + "*").Where(path => Path.GetFileName(path) != Build))
                Directory.Delete(older, recursive: true);
        });
    }

    public Pcm? Get(int cue, int take = 0)
    {
        if (CueList.Find(cue) is not { } found)
            return null;

        // Whoever asks for a sound that is just being made waits for it.
        lock (making.GetOrAdd((cue, take), _ => new()))
        {
            var path = PathOf(cue, take);
            if (Read(path) is { } samples)
                return new(samples, found.Loops);

            var sound = Sounds.Render(cue, take)!;
            Write(path, sound.Samples);
            return sound;
        }
    }

    string PathOf(int cue, int take) => Path.Combine(folder, $"{cue}-{take}.sound");

    static byte[]? Read(string path)
    {
        byte[]? samples = null;
        if (File.Exists(path))
            Quietly(() => samples = SoundFile.Load(path));
        return samples;
    }

    static void Write(string path, byte[] samples) => Quietly(() =>
    {
        // A game that ends in the middle must not leave half a file under the final name.
        var draft = $"{path}.{Environment.ProcessId}";
        SoundFile.Save(draft, samples);
        File.Move(draft, path, overwrite: true);
    });

    static void Quietly(Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            // The cache only saves time.
        }
    }
}
