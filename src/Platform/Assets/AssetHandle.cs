namespace Morvesk.Platform;

/// <summary>A reference to an asset, which stays loaded until the last reference is disposed.</summary>
sealed class AssetHandle(Assets assets, Asset asset) : IDisposable
{
    bool isDisposed;

    public Task Loaded => asset.Loaded.Task;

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
