using System.Text.Json;
using System.Text.RegularExpressions;
using Lib;
using Morvesk;

namespace AssetBundles;

/// <summary>
/// Knows which bundles the content server offers and which of them the device has. As a source of assets it fetches a bundle that is
/// still missing when something in it is wanted.
/// </summary>
public sealed class AssetBundleManager(Stage stage) : IAssetSource
{
    readonly ObservableUniWebRequest web = stage.WebRequest;
    readonly BundleCache cache = new(Path.Combine(stage.Device.Folder, "bundles"));

    // Worker threads read these two.
    volatile string url = "";
    volatile Dictionary<string, AssetBundleVersion>? manifest;

    List<DownloadAssetBundle> dlList = [];
    AssetBundleVersion[] newDownloadList = [];

    /// <summary>The server's folder for this operating system.</summary>
    static string PlatformFolder => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "OSX" : "Linux";

    /// <summary>Fetches the list of bundles from a content server.</summary>
    /// <param name="address">Ends in a slash.</param>
    /// <exception cref="WebRequestErrorException">The server does not provide the list.</exception>
    public async Task Initialize(string address)
    {
        url = $"{address}{PlatformFolder}/";
        var answer = await web.Get($"{url}{PlatformFolder}?time={stage.Clock.UtcNow.Ticks}");
        try
        {
            manifest = Json.Read<AssetBundleManifest>(answer.Bytes).bundles.DistinctBy(bundle => bundle.name).ToDictionary(bundle => bundle.name);
        }
        catch (JsonException error)
        {
            throw new WebRequestErrorException("The list of the bundles is damaged.", answer, error);
        }
        await InBackground(() => cache.KeepOnly(Manifest.Values)); // not only after a download, to which a player may never agree
    }

    /// <summary>Whether the device lacks the current version of any bundle. The next download fetches the missing ones.</summary>
    /// <param name="pattern">Only bundles whose names match this regular expression.</param>
    public bool IsNewDownloadData(string pattern = "", params string[] ignore)
    {
        dlList = ReadList();
        var known = dlList.Select(entry => (entry.n, entry.h)).ToHashSet();
        newDownloadList =
        [
            .. Manifest.Values.Where(bundle =>
                !known.Contains((bundle.name, bundle.hash)) && Regex.IsMatch(bundle.name, pattern) && !ignore.Contains(bundle.name)),
        ];
        return newDownloadList.Length > 0;
    }

    /// <summary>Downloads what <see cref="IsNewDownloadData"/> has found. After a failure it can be called again.</summary>
    /// <param name="progress">Receives the downloaded share of the current bundle, from 0 to 1.</param>
    /// <exception cref="WebRequestErrorException">A bundle did not arrive.</exception>
    /// <exception cref="Failure">The bundle can't be stored, usually for lack of room.</exception>
    public async Task DownloadAssetBundles(Action<float> progress, DownloadProgress dlProgress)
    {
        UnloadAllAssetBundle();
        if (newDownloadList.Length == 0)
            return;

        dlProgress.MaxSize(newDownloadList.Length);
        dlProgress.CurrentSize(0);
        for (var i = 0; i < newDownloadList.Length; i++)
        {
            var bundle = newDownloadList[i];
            if (!cache.Has(bundle))
            {
                var answer = await web.Get(url + bundle.name, progress);
                await InBackground(() => cache.Save(bundle, answer.Bytes));
            }
            dlList.RemoveAll(entry => entry.n == bundle.name);
            dlList.Add(new() { n = bundle.name, h = bundle.hash });
            dlProgress.CurrentSize(i + 1);
        }
        WriteList();
    }

    /// <summary>Frees the assets that nobody uses.</summary>
    public void UnloadAllAssetBundle() => stage.Assets.UnloadUnused();

    /// <summary>Deletes all bundles from the device.</summary>
    public void CleanCache() => cache.KeepOnly([]);

    object? IAssetSource.Load(string bundle, string name, Type type) => Read(bundle, file => AssetBundleFile.Read(file, name));

    IEnumerable<string> IAssetSource.GetNames(string bundle) => Read(bundle, AssetBundleFile.ReadNames) ?? [];

    Dictionary<string, AssetBundleVersion> Manifest =>
        manifest ?? throw new Failure("The bundles were asked for before the content server was.");

    /// <summary>Null for a bundle that does not exist or cannot be fetched now. Runs on worker threads.</summary>
    T? Read<T>(string name, Func<Stream, T?> read) where T : class
    {
        AssetBundleVersion? bundle = null;
        try
        {
            if (!Manifest.TryGetValue(name, out bundle))
                return null;
            using var file = cache.Open(bundle, () => web.Fetch(url + name).GetAwaiter().GetResult().Bytes);
            return read(file);
        }
        catch (Exception error) when (error is Failure or IOException)
        {
            Log(error.Message);
        }
        catch (InvalidDataException)
        {
            Log($"{name} was damaged on this device and will be fetched anew.");
            cache.Delete(bundle!);
        }
        return null;

        void Log(string text) => stage.Dispatch(() => stage.Log.Write("bundle", text));
    }

    /// <summary>The bundles that were downloaded so far. A damaged list counts as none.</summary>
    List<DownloadAssetBundle> ReadList()
    {
        var list = stage.LocalStore.Get(LocalStore.DownloadedBundles);
        return list.MD5() == stage.LocalStore.Get(LocalStore.DownloadedBundlesDigest) ? Json.Read<Serialization<DownloadAssetBundle>>(list).ToList() : [];
    }

    void WriteList()
    {
        var list = Json.Write(dlList.Serializable());
        stage.LocalStore.Set(LocalStore.DownloadedBundles, list);
        stage.LocalStore.Set(LocalStore.DownloadedBundlesDigest, list.MD5());
    }
}
