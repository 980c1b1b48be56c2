namespace Morvesk.Platform;

/// <summary>One thing that is loaded or being loaded, for all who use it.</summary>
sealed class Asset(in AssetKey key)
{
    volatile int uses;

    public AssetKey Key { get; } = key;

    /// <summary>Ends when it is there, or known not to exist.</summary>
    public TaskCompletionSource Arrival { get; } = new();

    public object? Value { get; set; }

    /// <summary>Workers look at it too: what nobody waits for any more is not worth the work.</summary>
    public int Uses { get => uses; set => uses = value; }

    /// <summary>Whether a worker left it out because nobody wanted it.</summary>
    public bool IsSkipped { get; set; }

    /// <summary>Its place among those that nobody uses.</summary>
    public LinkedListNode<Asset>? Rest { get; set; }

    public Picture? Picture => (Value as IPictured)?.Picture;

    public long Pixels => Picture is { } picture ? (long)picture.Width * picture.Height : 0;

    public long Bytes => Value switch
    {
        IPictured => Pixels * sizeof(uint),
        byte[] bytes => bytes.Length,
        string text => text.Length * sizeof(char),
        _ => 0,
    };

    public void Drop()
    {
        Picture?.Dispose();
        (Value as IDisposable)?.Dispose();
    }
}
