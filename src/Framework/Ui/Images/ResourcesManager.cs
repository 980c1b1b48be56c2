namespace Morvesk;

/// <summary>Assets that ship with the game, by names such as "wipe". Missing ones are returned as null.</summary>
public sealed class ResourcesManager(Node node) : SingletonComponent<ResourcesManager>(node)
{
    const string BuiltIn = "";

    public Task<T?> LoadAssetAsync<T>(string path) where T : class => ABLoader.LoadAssetAsync<T>(path, BuiltIn);

    public Task<T?[]> LoadAssetsAsync<T>(params string[] paths) where T : class => ABLoader.LoadAssetsAsync<T>(paths, BuiltIn);

    /// <param name="maskname">Empty for the path followed by "_mask".</param>
    public Task<Sprite?> SpriteWithMaskAsync(string path, string maskname = "") => ABLoader.SpriteWithMaskAsync(path, BuiltIn, maskname);
}
