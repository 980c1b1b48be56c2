using AssetBundles;
using Morvesk;

namespace Lib;

/// <summary>
/// Takes assets out of the bundles of the content server, or else out of the game itself. What is missing comes as none. An asset
/// stays loaded for as long as the component lives whose routine asks for it.
/// </summary>
public sealed class ABLoader(Stage stage)
{
    IAssetSource? shipped;

    AssetBundleManager Bundles => stage.AssetBundleManager;

    /// <summary>Learns from the content server which bundles there are. From then on they come before what ships with the game.</summary>
    public async Task InitializeAsync()
    {
        await Bundles.Initialize(stage.DefineURL.ASSETBUNDLE_URL);
        shipped ??= stage.Assets.Source;
        stage.Assets.Source = new BundlesFirst(Bundles, shipped);
    }

    /// <exception cref="NewDataException">The content server has bundles that this device lacks.</exception>
    public void IsNewDownloadData(string pattern = "", params string[] ignore)
    {
        if (Bundles.IsNewDownloadData(pattern, ignore))
            throw new NewDataException();
    }

    /// <summary>Brings them to the device.</summary>
    /// <param name="progress">Hears how much of the present bundle is here, from 0 to 1.</param>
    public Task DownLoadAssetBundlesAsync(Action<float> progress, DownloadProgress dlProgress) => Bundles.DownloadAssetBundles(progress, dlProgress);

    /// <summary>Frees what nobody uses any more.</summary>
    public void UnloadAllAssetBundle() => Bundles.UnloadAllAssetBundle();

    public Task<T?> LoadAssetAsync<T>(string assetname, string bundlename) where T : class => stage.Assets.Load<T>(bundlename, assetname);

    /// <summary>Several at once, in the order of their names.</summary>
    public Task<T?[]> LoadAssetsAsync<T>(string[] assetnames, string bundlename) where T : class =>
        Wait.All(assetnames.Select(name => LoadAssetAsync<T>(name, bundlename)));

    public Task<T[]> LoadAssetAllAsync<T>(string bundlename) where T : class => stage.Assets.LoadAll<T>(bundlename);

    /// <summary>A picture that its mask has cut out.</summary>
    /// <param name="maskname">Empty for the picture's name followed by "_mask".</param>
    public Task<Sprite?> SpriteWithMaskAsync(string name, string bundlename, string maskname = "") =>
        stage.Assets.Load<Sprite>(bundlename, name, maskname);

    /// <inheritdoc cref="SpriteWithMaskAsync"/>
    public Task<Sprite?> TextureWithMaskAsync(string name, string bundlename, string maskname = "") =>
        SpriteWithMaskAsync(name, bundlename, maskname);

    sealed class BundlesFirst(IAssetSource bundles, IAssetSource? shipped) : IAssetSource
    {
        public object? Load(string bundle, string name, Type type) =>
            (bundle.Length > 0 ? bundles.Load(bundle, name, type) : null) ?? shipped?.Load(bundle, name, type);

        public IEnumerable<string> Names(string bundle) => bundles.Names(bundle).Union(shipped?.Names(bundle) ?? []);
    }
}
