namespace AssetBundles;

/// <summary>Counts the bundles of a download for the screen that shows it.</summary>
/// <param name="report">Receives the number of bundles that have arrived, and the total.</param>
public sealed class DownloadProgress(Action<int, int> report)
{
    int currentSize, maxSize;

    public void MaxSize(int max) => report(currentSize, maxSize = max);

    public void CurrentSize(int current) => report(currentSize = current, maxSize);
}
