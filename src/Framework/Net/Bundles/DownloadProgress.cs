namespace AssetBundles;

/// <summary>Counts the bundles of a download for whoever shows it.</summary>
/// <param name="downloads">Hears how many are here and how many there will be.</param>
public sealed class DownloadProgress(Action<int, int> downloads)
{
    int currentSize, maxSize;

    public void MaxSize(int max) => downloads(currentSize, maxSize = max);

    public void CurrentSize(int current) => downloads(currentSize = current, maxSize);
}
