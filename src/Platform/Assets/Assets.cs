using System.Collections.Concurrent;

namespace Morvesk.Platform;

/// <summary>
/// Loads pictures, texts and data by bundle and name, each once for all who want it. A load always ends; what does not exist
/// gives none.
/// </summary>
public sealed class Assets : IDisposable
{
    /// <summary>Larger uploads in one frame would be felt.</summary>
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

    /// <summary>Without one every load fails.</summary>
    public IAssetSource? Source { get; set; }

    /// <summary>Bytes of assets that nobody uses but that stay, so that going back to a screen is quick.</summary>
    public long Spare
    {
        get;
        set
        {
            field = value;
            DropSpare();
        }
    } = 64 << 20;

    /// <summary>What all pictures take: those whose pixels are still there, and those that the window has taken over.</summary>
    public (long Pixels, long Textures) PictureBytes
    {
        get
        {
            var here = assets.Values.Where(static asset => asset.Picture is not null).ToArray();
            return (here.Where(static asset => asset.Picture!.HasPixels).Sum(static asset => asset.Bytes),
                here.Where(static asset => asset.Picture!.Texture is not null).Sum(static asset => asset.Bytes));
        }
    }

    /// <summary>Whether anything is still on its way.</summary>
    public bool IsLoading => assets.Values.Any(static asset => !asset.Arrival.Task.IsCompleted);

    /// <summary>
    /// Loads one asset and keeps it for as long as its owner lives: the given one, or whoever runs the routine that asks.
    /// </summary>
    /// <param name="mask">Name of the picture's mask; without one "name_mask" is looked for.</param>
    public async Task<T?> Load<T>(string bundle, string name, string mask = "", Owner? owner = null) where T : class
    {
        var use = Use(KeyOf<T>(bundle, name, mask));
        (owner ?? Flow.Here.Owner).Keep(use);
        await Wait.For(use.Arrival);
        return (T?)use.Value;
    }

    /// <summary>Everything of this type in a bundle.</summary>
    public async Task<T[]> LoadAll<T>(string bundle, Owner? owner = null) where T : class
    {
        var source = SourceOrFailure;
        var names = await Wait.InBackground(() => source.Names(bundle).ToArray());
        var found = await Wait.All(names.Select(name => Load<T>(bundle, name, owner: owner)));
        return [.. found.OfType<T>()];
    }

    /// <summary>Comes after <see cref="DropUnused"/>, when much has been freed at once.</summary>
    public Action? WhenDropped { get; set; }

    /// <summary>Removes what nobody uses.</summary>
    public void DropUnused()
    {
        while (resting.First is { } oldest)
            Drop(oldest.Value);
        WhenDropped?.Invoke();
    }

    public void Dispose()
    {
        isOver = true;
        // Nobody may still be painting a picture when it goes.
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

    IAssetSource SourceOrFailure => Source ?? throw new Failure("Assets were asked for before there was a source of them.");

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
            // After fast scrolling most pictures are not wanted any more.
            asset.IsSkipped = asset.Uses == 0 || isOver;
            if (!asset.IsSkipped)
                asset.Value = AssetReader.Read(source, asset.Key);
            // The window may want half of it, and its frames have no time to paint.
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
        // What did not exist may exist the next time.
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
