namespace Morvesk.Platform;

/// <summary>An asset that is loaded or being loaded, shared by all who use it.</summary>
sealed class Asset(in AssetKey key)
{
    volatile int uses;

    public AssetKey Key { get; } = key;

    /// <summary>Completes when it is loaded, or known not to exist.</summary>
    public TaskCompletionSource LoadFinished { get; } = new();

    public object? Value { get; set; }

    /// <summary>Workers read it too, to skip assets that nobody is waiting for any more.</summary>
    public int Uses { get => uses; set => uses = value; }

    /// <summary>Whether a worker skipped it because nobody needed it.</summary>
    public bool IsSkipped { get; set; }

    /// <summary>Its entry in the list of unused assets.</summary>
    public LinkedListNode<Asset>? UnusedEntry { get; set; }

    public Picture? Picture => (Value as IHasPicture)?.Picture;

    public long PixelCount => Picture is { } picture ? (long)picture.Width * picture.Height : 0;

    public long Bytes => Value switch
    {
        IHasPicture => PixelCount * sizeof(uint),
        byte[] bytes => bytes.Length,
        string text => text.Length * sizeof(char),
        _ => 0,
    };

    public void Unload()
    {
        Picture?.Dispose();
        (Value as IDisposable)?.Dispose();
    }
}
