namespace Morvesk.Platform;

/// <summary>Where assets come from: painters, a folder, downloaded bundles. Called on several worker threads at once.</summary>
public interface IAssetSource
{
    /// <summary>
    /// Whether loading is fast enough to need no worker: assets requested in one frame then always arrive in the next.
    /// </summary>
    bool IsInstant => false;

    /// <summary>
    /// Null if the asset doesn't exist. Instead of the requested type, a <see cref="Sprite"/> may be returned as the bytes of a picture
    /// file, and a text as UTF-8. The caller owns the result: a sprite's picture is disposed once nobody uses it any more.
    /// </summary>
    /// <param name="bundle">Empty for assets that ship with the program.</param>
    object? Load(string bundle, string name, Type type);

    /// <summary>The names of all assets in a bundle, for loading it as a whole.</summary>
    IEnumerable<string> GetNames(string bundle) => [];
}
