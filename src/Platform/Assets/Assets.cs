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

    static readonly int Workers = Math.Clamp(Environment.ProcessorCount / 2, 2, 4);
    static readonly TimeSpan LongestRead = TimeSpan.FromSeconds(2);

    readonly Stage stage;
    readonly Dictionary<AssetKey, Asset> assets = [];
    readonly LinkedList<Asset> resting = [];
    readonly ConcurrentQueue<Asset> ready = [];
    readonly SemaphoreSlim workers = new(Workers);
    long restingBytes;
    volatile bool isOver;

    internal Assets(Stage stage)
    {
        this.stage = stage;
        stage.During(Phase.Deliveries, HandOut);
    }

    /// <summary>Without a source, every load fails.</summary>
    public IAssetSource? Source { get; set; }

    /// <summary>Bytes of unused assets to keep in memory, so that going back to a screen is quick.</summary>
    public long Spare
    {
        get;
        set
        {
            field = value;
            DropSpare();
        }
    } = 64 << 20;

    /// <summary>Bytes used by pictures, as pixels in memory and as textures of the window.</summary>
    public (long Pixels, long Textures) PictureBytes
    {
        get
        {
            var here = assets.Values.Where(static asset => asset.Picture is not null).ToArray();
            return (here.Where(static asset => asset.Picture!.HasPixels).Sum(static asset => asset.Bytes),
                here.Where(static asset => asset.Picture!.Texture is not null).Sum(static asset => asset.Bytes));
        }
    }

    /// <summary>Whether any asset hasn't arrived yet.</summary>
    public bool IsLoading => assets.Values.Any(static asset => !asset.Arrival.Task.IsCompleted);

    /// <summary>
    /// Loads an asset and keeps it as long as its owner lives: the given one, or by default that of the calling routine.
    /// </summary>
    /// <param name="mask">Name of the picture's mask; by default "name_mask", if there is one.</param>
    public async Task<T?> Load<T>(string bundle, string name, string mask = "", Owner? owner = null) where T : class
    {
        var use = Use(KeyOf<T>(bundle, name, mask));
        (owner ?? Flow.Here.Owner).Keep(use);
        await Wait.For(use.Arrival);
        return (T?)use.Value;
    }

    /// <summary>Loads all assets of this type in a bundle.</summary>
    public async Task<T[]> LoadAll<T>(string bundle, Owner? owner = null) where T : class
    {
        var source = SourceOrFailure;
        var names = await Wait.InBackground(() => source.Names(bundle).ToArray());
        var found = await Wait.All(names.Select(name => Load<T>(bundle, name, owner: owner)));
        return [.. found.OfType<T>()];
    }

    /// <summary>Called after <see cref="DropUnused"/>, when much has been freed at once.</summary>
    public Action? WhenDropped { get; set; }

    /// <summary>Removes unused assets from memory.</summary>
    public void DropUnused()
    {
        while (resting.First is { } oldest)
            Drop(oldest.Value);
        WhenDropped?.Invoke();
    }

    public void Dispose()
    {
        isOver = true;
        // No worker may still be painting a picture when it is disposed.
        for (var worker = 0; worker < Workers; worker++)
            workers.Wait(LongestRead);
        workers.Release(Workers);
        foreach (var asset in assets.Values)
            asset.Drop();
        assets.Clear();
    }

    internal static AssetKey KeyOf<T>(string bundle, string name, string mask) =>
        new(typeof(T), bundle, name, typeof(T) != typeof(Sprite) ? "" : mask.Length > 0 ? mask : name + "_mask");

    internal AssetUse Use(in AssetKey key)
    {
        if (!assets.TryGetValue(key, out var asset))
        {
            var source = SourceOrFailure;
            assets[key] = asset = new(key) { Uses = 1 };
            Start(asset, source);
            return new(this, asset);
        }
        if (asset.Rest is { } place)
        {
            resting.Remove(place);
            restingBytes -= asset.Bytes;
            asset.Rest = null;
        }
        asset.Uses++;
        return new(this, asset);
    }

    internal void GiveBack(Asset asset)
    {
        asset.Uses--;
        if (asset.Arrival.Task.IsCompleted)
            RestIfUnused(asset);
    }

    IAssetSource SourceOrFailure => Source ?? throw new Failure("Assets were asked for before there was a source for them.");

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
            asset.IsSkipped = asset.Uses == 0 || isOver;
            if (!asset.IsSkipped)
                asset.Value = AssetReader.Read(source, asset.Key);
            // The window may need it at half size, and scaling it only then would take too long for one frame.
            asset.Picture?.PrepareHalf();
        }
        catch (Exception error)
        {
            stage.Deliver(() => stage.Log.Error($"loading {asset.Key}", error));
        }
        ready.Enqueue(asset);
    }

    void HandOut()
    {
        for (var pixels = 0L; pixels < PixelsPerFrame && ready.TryDequeue(out var asset); pixels += asset.Pixels)
        {
            if (asset.IsSkipped && asset.Uses > 0 && Source is { } source)
            {
                Start(asset, source);
                continue;
            }
            if (asset.Picture is { } picture)
                stage.Guard($"uploading {asset.Key}", () => stage.One<IUploader>(static _ => new NoUploader()).Upload(picture));
            asset.Arrival.SetResult();
            RestIfUnused(asset);
        }
    }

    void RestIfUnused(Asset asset)
    {
        if (asset.Uses > 0 || isOver)
            return;
        asset.Rest = resting.AddLast(asset);
        restingBytes += asset.Bytes;
        // An asset that didn't exist may exist the next time.
        if (asset.Value is null)
            Drop(asset);
        DropSpare();
    }

    void DropSpare()
    {
        while (restingBytes > Spare)
            Drop(resting.First!.Value);
    }

    void Drop(Asset asset)
    {
        resting.Remove(asset.Rest!);
        restingBytes -= asset.Bytes;
        assets.Remove(asset.Key);
        asset.Drop();
    }

    sealed class NoUploader : IUploader
    {
        public void Upload(Picture picture) { }
    }
}

public static class AssetsOfStage
{
    extension(Stage stage)
    {
        public Assets Assets => stage.One(static stage => new Assets(stage));
    }
}
