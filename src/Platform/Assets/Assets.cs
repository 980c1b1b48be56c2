using System.Collections.Concurrent;

namespace Morvesk.Platform;

/// <summary>
/// Loads pictures, texts and data by bundle and name, each only once for all who need it. A load always ends; if the asset
/// doesn't exist, the result is null.
/// </summary>
public sealed class Assets : IDisposable
{
    /// <summary>Uploading more in one frame would make the game stutter.</summary>
    const long PixelsPerFrame = 1 << 20;

    static readonly int WorkerCount = Math.Clamp(Environment.ProcessorCount / 2, 2, 4);
    static readonly TimeSpan ReadTimeout = TimeSpan.FromSeconds(2);

    readonly Stage stage;
    readonly Dictionary<AssetKey, Asset> assets = [];
    readonly LinkedList<Asset> unused = [];
    readonly ConcurrentQueue<Asset> ready = [];
    readonly SemaphoreSlim workers = new(WorkerCount);
    long unusedBytes;
    volatile bool isDisposed;

    internal Assets(Stage stage)
    {
        this.stage = stage;
        stage.RunEachFrame(FramePhase.Deliveries, CompleteLoads);
    }

    /// <summary>Without a source, every load fails.</summary>
    public IAssetSource? Source { get; set; }

    /// <summary>Bytes of unused assets to keep in memory, so that going back to a screen is quick.</summary>
    public long MaxUnusedBytes
    {
        get;
        set
        {
            field = value;
            TrimUnused();
        }
    } = 64 << 20;

    /// <summary>Bytes used by pictures, as pixels in memory and as textures of the window.</summary>
    public (long Pixels, long Textures) PictureBytes
    {
        get
        {
            var loaded = assets.Values.Where(static asset => asset.Picture is not null).ToArray();
            return (loaded.Where(static asset => asset.Picture!.HasPixels).Sum(static asset => asset.Bytes),
                loaded.Where(static asset => asset.Picture!.Texture is not null).Sum(static asset => asset.Bytes));
        }
    }

    /// <summary>Whether any asset hasn't arrived yet.</summary>
    public bool IsLoading => assets.Values.Any(static asset => !asset.LoadFinished.Task.IsCompleted);

    /// <summary>
    /// Loads an asset and keeps it as long as its owner lives: the given one, or by default that of the calling routine.
    /// </summary>
    /// <param name="mask">Name of the picture's mask; by default "name_mask", if there is one.</param>
    public async Task<T?> Load<T>(string bundle, string name, string mask = "", Owner? owner = null) where T : class
    {
        var handle = Use(GetKey<T>(bundle, name, mask));
        (owner ?? RoutineContext.Active.Owner).RegisterForDispose(handle);
        await Wait.For(handle.LoadFinished);
        return (T?)handle.Value;
    }

    /// <summary>Loads all assets of this type in a bundle.</summary>
    public async Task<T[]> LoadAll<T>(string bundle, Owner? owner = null) where T : class
    {
        var source = RequiredSource;
        var names = await Wait.InBackground(() => source.GetNames(bundle).ToArray());
        var found = await Wait.All(names.Select(name => Load<T>(bundle, name, owner: owner)));
        return [.. found.OfType<T>()];
    }

    /// <summary>Called after <see cref="UnloadUnused"/>, when much has been freed at once.</summary>
    public Action? AfterUnloadUnused { get; set; }

    /// <summary>Removes unused assets from memory.</summary>
    public void UnloadUnused()
    {
        while (unused.First is { } oldest)
            Unload(oldest.Value);
        AfterUnloadUnused?.Invoke();
    }

    public void Dispose()
    {
        isDisposed = true;
        // No worker may still be painting a picture when it is disposed.
        for (var worker = 0; worker < WorkerCount; worker++)
            workers.Wait(ReadTimeout);
        workers.Release(WorkerCount);
        foreach (var asset in assets.Values)
            asset.Unload();
        assets.Clear();
    }

    internal static AssetKey GetKey<T>(string bundle, string name, string mask) =>
        new(typeof(T), bundle, name, typeof(T) != typeof(Sprite) ? "" : mask.Length > 0 ? mask : name + "_mask");

    internal AssetHandle Use(in AssetKey key)
    {
        if (!assets.TryGetValue(key, out var asset))
        {
            var source = RequiredSource;
            assets[key] = asset = new(key) { Uses = 1 };
            Start(asset, source);
            return new(this, asset);
        }
        if (asset.UnusedEntry is { } entry)
        {
            unused.Remove(entry);
            unusedBytes -= asset.Bytes;
            asset.UnusedEntry = null;
        }
        asset.Uses++;
        return new(this, asset);
    }

    internal void Release(Asset asset)
    {
        asset.Uses--;
        if (asset.LoadFinished.Task.IsCompleted)
            CacheIfUnused(asset);
    }

    IAssetSource RequiredSource => Source ?? throw new Failure("Assets were asked for before there was a source for them.");

    void Start(Asset asset, IAssetSource source)
    {
        if (source.IsInstant)
        {
            Read(asset, source);
            return;
        }
        Task.Run(async () =>
        {
            await workers.WaitAsync();
            Read(asset, source);
            workers.Release();
        });
    }

    void Read(Asset asset, IAssetSource source)
    {
        try
        {
            // After fast scrolling, most of the requested pictures are no longer needed.
            asset.IsSkipped = asset.Uses == 0 || isDisposed;
            if (!asset.IsSkipped)
                asset.Value = AssetReader.Read(source, asset.Key);
            // The window may need it at half size, and scaling it only then would take too long for one frame.
            asset.Picture?.PrepareHalf();
        }
        catch (Exception error)
        {
            stage.Dispatch(() => stage.Log.Error($"loading {asset.Key}", error));
        }
        ready.Enqueue(asset);
    }

    void CompleteLoads()
    {
        for (var pixels = 0L; pixels < PixelsPerFrame && ready.TryDequeue(out var asset); pixels += asset.PixelCount)
        {
            if (asset.IsSkipped && asset.Uses > 0 && Source is { } source)
            {
                Start(asset, source);
                continue;
            }
            if (asset.Picture is { } picture)
                stage.Guard($"uploading {asset.Key}", () => stage.GetOrAdd<IUploader>(static _ => new NoUploader()).Upload(picture));
            asset.LoadFinished.SetResult();
            CacheIfUnused(asset);
        }
    }

    void CacheIfUnused(Asset asset)
    {
        if (asset.Uses > 0 || isDisposed)
            return;
        asset.UnusedEntry = unused.AddLast(asset);
        unusedBytes += asset.Bytes;
        // An asset that didn't exist may exist the next time.
        if (asset.Value is null)
            Unload(asset);
        TrimUnused();
    }

    void TrimUnused()
    {
        while (unusedBytes > MaxUnusedBytes)
            Unload(unused.First!.Value);
    }

    void Unload(Asset asset)
    {
        unused.Remove(asset.UnusedEntry!);
        unusedBytes -= asset.Bytes;
        assets.Remove(asset.Key);
        asset.Unload();
    }

    sealed class NoUploader : IUploader
    {
        public void Upload(Picture picture) { }
    }
}

public static class AssetsStageExtensions
{
    extension(Stage stage)
    {
        public Assets Assets => stage.GetOrAdd(static stage => new Assets(stage));
    }
}
