namespace Morvesk;

/// <summary>
/// Everything that the content server offers. It is generated when first requested; the server keeps it on disk under the hash
/// of its sources.
/// </summary>
public interface IContentSource
{
    /// <summary>The master data, available from the game's first call on.</summary>
    DATAPOOL MasterData { get; }

    /// <summary>
    /// Every bundle with its hash, which depends only on what the bundle is made from. So the same content keeps its hash after a
    /// restart, and the list is available before any bundle is made.
    /// </summary>
    AssetBundleManifest Manifest { get; }

    /// <summary>Makes a bundle of the manifest. Several can be requested at once.</summary>
    byte[] MakeBundle(string name);

    /// <summary>The hashes of the news pictures, by news id. Like those of the bundles, they change only with the content.</summary>
    IReadOnlyDictionary<int, string> NewsPictureHashes { get; }

    /// <summary>Makes one of these pictures as PNG.</summary>
    byte[] MakeNewsPicture(int infoId);
}
