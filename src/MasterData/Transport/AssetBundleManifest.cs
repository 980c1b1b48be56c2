namespace Morvesk;

/// <summary>The bundles that the content server offers.</summary>
public sealed class AssetBundleManifest
{
    public AssetBundleVersion[] bundles = [];
}

public sealed class AssetBundleVersion
{
    public string name = "";
    public string hash = ""; // 32 hexadecimal digits, different for different content
}
