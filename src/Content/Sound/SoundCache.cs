using System.Collections.Concurrent;
using Morvesk.Content.Sound.Cues;

namespace Morvesk.Content.Sound;

/// <summary>
/// Keeps rendered sounds as files, so that each is made once. Another build of the game makes its own and removes the older
/// ones. Without room on the disk everything still plays, only later.
/// </summary>
public sealed class SoundCache
{
    /// <summary>Almost six seconds, in bytes. Shorter sounds are loaded whole: they are frequent and must play at once.</summary>
    const int StreamingThreshold = 1 << 20;

    const string Prefix = "sounds-";
    static readonly string FolderName = Prefix + typeof(SoundCache).Module.ModuleVersionId.ToString("N")[..12];

    readonly string folder;
    readonly ConcurrentDictionary<(int Cue, int Take), Lock> locks = new();

    public SoundCache(string folder)
    {
        this.folder = Path.Combine(folder, FolderName);
        IgnoreErrors(() =>
        {
            Directory.CreateDirectory(this.folder);
            foreach (var older in Directory.GetDirectories(folder, Prefix + "*").Where(path => Path.GetFileName(path) != FolderName))
                Directory.Delete(older, recursive: true);
        });
    }

    public StoredSound? GetOrCreate(int cue, int take = 0)
    {
        if (CueList.Find(cue) is not { } found)
            return null;

        // A caller that asks for a sound while it is being made waits for it.
        lock (locks.GetOrAdd((cue, take), _ => new()))
        {
            var path = GetPath(cue, take);
            if (Find(path, found.Loops) is { } cached)
                return cached;
            var created = CreateSound(path, cue, take);
            // Rendering music leaves hundreds of megabytes of garbage, which the collector would keep. This costs one frame, once.
            if (created.Length > StreamingThreshold)
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            return created;
        }
    }

    static StoredSound CreateSound(string path, int cue, int take)
    {
        var sound = Sounds.Render(cue, take)!;
        Write(path, sound.Samples);
        // A long sound that is read from disk takes no memory.
        return Find(path, sound.Loops) ?? new([sound.Samples], sound.Samples.Length, sound.Loops);
    }

    string GetPath(int cue, int take) => Path.Combine(folder, $"{cue}-{take}.sound");

    static StoredSound? Find(string path, bool loops)
    {
        StoredSound? sound = null;
        if (File.Exists(path))
            IgnoreErrors(() => sound = Read(path, loops));
        return sound;
    }

    static StoredSound Read(string path, bool loops)
    {
        var length = SoundFile.GetVerifiedSize(path);
        var chunks = SoundFile.Read(path);
        return new(length > StreamingThreshold ? chunks : [Join(chunks, length)], length, loops);
    }

    static byte[] Join(IEnumerable<byte[]> chunks, int length)
    {
        var whole = new byte[length];
        var end = 0;
        foreach (var chunk in chunks)
        {
            chunk.CopyTo(whole, end);
            end += chunk.Length;
        }
        return whole;
    }

    static void Write(string path, byte[] samples) => IgnoreErrors(() =>
    {
        // A game that ends in the middle must not leave half a file under the final name.
        var temporaryPath = $"{path}.{Environment.ProcessId}";
        SoundFile.Save(temporaryPath, samples);
        SafeFile.Move(temporaryPath, path);
    });

    static void IgnoreErrors(Action action)
    {
        try
        {
            action();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            // Ignored: the cache only saves time.
        }
    }
}
