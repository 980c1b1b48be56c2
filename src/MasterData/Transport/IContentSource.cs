namespace Morvesk;

/// <summary>
/// What the content server gives away. Everything is made when it is first wanted; the server keeps it on disk under the
/// hash of what it was made from.
/// </summary>
public interface IContentSource
{
    /// <summary>The master data, ready at the first call of the game.</summary>
    DATAPOOL MasterData { get; }

    /// <summary>
    /// Every bundle with its hash. The hash depends on all that the bundle is made from and on nothing else: the same
    /// content has the same hash after every start, and the list is there before any bundle is made.
    /// </summary>
    AssetBundleManifest Manifest { get; }

    /// <summary>Makes a bundle of the manifest. Several may be asked for at once.</summary>
    byte[] MakeBundle(string name);

    /// <summary>The hashes of the pictures of the news, by the ids of these. They change as those of the bundles do.</summary>
    IReadOnlyDictionary<int, string> NewsPictures { get; }

    /// <summary>Makes one of these pictures as PNG.</summary>
    byte[] MakeNewsPicture(int infoId);
}
