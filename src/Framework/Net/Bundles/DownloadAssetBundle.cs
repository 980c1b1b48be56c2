namespace AssetBundles;

/// <summary>A bundle that was downloaded, as the device remembers it.</summary>
public sealed class DownloadAssetBundle
{
    public string n = ""; // name
    public string h = ""; // hash of the version
}
