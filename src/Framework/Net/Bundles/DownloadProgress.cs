namespace AssetBundles;

/// <summary>Counts the bundles of a download for the screen that shows it.</summary>
/// <param name="downloads">Receives the number of bundles that have arrived, and the total.</param>
public sealed class DownloadProgress(Action<int, int> downloads)
{
    int currentSize, maxSize;

    public void MaxSize(int max) => downloads(currentSize, maxSize = max);

    public void CurrentSize(int current) => downloads(currentSize = current, maxSize);
}
