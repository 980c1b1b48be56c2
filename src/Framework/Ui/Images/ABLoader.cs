using AssetBundles;
using Morvesk;

namespace Lib;

/// <summary>
/// Takes assets out of the bundles of the content server, or else out of the game itself. Missing ones are returned as null. An asset
/// stays loaded for as long as the component whose routine asked for it lives.
/// </summary>
public sealed class ABLoader(Stage stage)
{
    IAssetSource? shippedAssets;

    AssetBundleManager Bundles => stage.AssetBundleManager;

    /// <summary>Asks the content server which bundles there are. From then on they take precedence over what ships with the game.</summary>
    public async Task InitializeAsync()
    {
        await Bundles.Initialize(stage.DefineURL.ASSETBUNDLE_URL);
        shippedAssets ??= stage.Assets.Source;
        stage.Assets.Source = new BundlesFirst(Bundles, shippedAssets);
    }

    /// <exception cref="NewDataException">The content server has bundles that this device lacks.</exception>
    public void IsNewDownloadData(string pattern = "", params string[] ignore)
    {
        if (Bundles.IsNewDownloadData(pattern, ignore))
            throw new NewDataException();
    }

    /// <summary>Downloads the missing bundles.</summary>
    /// <param name="progress">Receives the downloaded share of the current bundle, from 0 to 1.</param>
    public Task DownLoadAssetBundlesAsync(Action<float> progress, DownloadProgress dlProgress) => Bundles.DownloadAssetBundles(progress, dlProgress);

    /// <summary>Frees assets that are no longer in use.</summary>
    public void UnloadAllAssetBundle() => Bundles.UnloadAllAssetBundle();

    public Task<T?> LoadAssetAsync<T>(string assetname, string bundlename) where T : class => stage.Assets.Load<T>(bundlename, assetname);

    /// <summary>Loads several assets at once, in the order of their names.</summary>
    public Task<T?[]> LoadAssetsAsync<T>(string[] assetnames, string bundlename) where T : class =>
        Wait.All(assetnames.Select(name => LoadAssetAsync<T>(name, bundlename)));

    public Task<T[]> LoadAssetAllAsync<T>(string bundlename) where T : class => stage.Assets.LoadAll<T>(bundlename);

    /// <summary>Loads a picture that is cut out by its mask.</summary>
    /// <param name="maskname">Empty for the picture's name followed by "_mask".</param>
    public Task<Sprite?> SpriteWithMaskAsync(string name, string bundlename, string maskname = "") =>
        stage.Assets.Load<Sprite>(bundlename, name, maskname);

    /// <inheritdoc cref="SpriteWithMaskAsync"/>
    public Task<Sprite?> TextureWithMaskAsync(string name, string bundlename, string maskname = "") =>
        SpriteWithMaskAsync(name, bundlename, maskname);

    sealed class BundlesFirst(IAssetSource bundles, IAssetSource? shippedAssets) : IAssetSource
    {
        public object? Load(string bundle, string name, Type type) =>
            (bundle.Length > 0 ? bundles.Load(bundle, name, type) : null) ?? shippedAssets?.Load(bundle, name, type);

        public IEnumerable<string> GetNames(string bundle) => bundles.GetNames(bundle).Union(shippedAssets?.GetNames(bundle) ?? []);
    }
}
