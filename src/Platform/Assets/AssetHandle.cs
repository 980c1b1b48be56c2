namespace Morvesk.Platform;

/// <summary>A reference to an asset, which stays loaded until the last reference is disposed.</summary>
sealed class AssetHandle(Assets assets, Asset asset) : IDisposable
{
    bool isDisposed;

    /// <summary>Never fails. If the asset can't be loaded, <see cref="Value"/> stays null.</summary>
    public Task LoadFinished => asset.LoadFinished.Task;

    public object? Value => asset.Value;

    public AssetHandle Duplicate() => assets.Use(asset.Key);

    public void Dispose()
    {
        if (isDisposed)
            return;
        isDisposed = true;
        assets.Release(asset);
    }
}
