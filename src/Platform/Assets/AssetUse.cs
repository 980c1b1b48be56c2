namespace Morvesk.Platform;

/// <summary>A reference to an asset, which stays loaded until the last reference is disposed.</summary>
sealed class AssetUse(Assets assets, Asset asset) : IDisposable
{
    bool isOver;

    public Task Arrival => asset.Arrival.Task;

    public object? Value => asset.Value;

    public AssetUse Again() => assets.Use(asset.Key);

    public void Dispose()
    {
        if (isOver)
            return;
        isOver = true;
        assets.GiveBack(asset);
    }
}
