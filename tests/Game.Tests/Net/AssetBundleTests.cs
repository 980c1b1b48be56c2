using AssetBundles;
using Lib;

namespace Morvesk.Tests;

public sealed class AssetBundleTests : IDisposable
{
    readonly TestStage test = new();
    readonly ContentServer server = new() { BundleHashes = { ["a"] = "1", ["b"] = "1", ["c"] = "1" } };
    readonly List<(int, int)> progress = [];

    public AssetBundleTests()
    {
        test.Stage.Register(new HttpClient(server));
        test.Stage.Register(new LocalStore(Path.Combine(test.Stage.Device.Folder, "store")));
        test.Stage.Assets.Source = Bundles;
        Initialize();
    }

    AssetBundleManager Bundles => test.Stage.AssetBundleManager;

    int StoredCount => Directory.GetFiles(Path.Combine(test.Stage.Device.Folder, "bundles")).Length;

    public void Dispose() => test.Dispose();

    [Fact]
    public void New_bundles_are_downloaded_once()
    {
        Assert.True(Bundles.IsNewDownloadData());
        Download();
        Assert.Equal([(0, 3), (0, 3), (1, 3), (2, 3), (3, 3)], progress);

        Initialize();
        Assert.False(Bundles.IsNewDownloadData());
        server.BundleHashes["b"] = "2";
        Initialize();
        Assert.Equal(2, StoredCount); // the player may never agree to a download
        Assert.True(Bundles.IsNewDownloadData());
        Download();
        Assert.Equal(["a", "b", "c", "b"], server.SentBundles);
        Assert.Equal(("1", "2"), (LoadGreeting("a"), LoadGreeting("b")));
        Assert.Equal(3, StoredCount);
    }

    [Fact]
    public void A_failed_download_continues_where_it_stopped()
    {
        server.UnavailableBundles.Add("b");
        Bundles.IsNewDownloadData();
        Assert.Throws<WebRequestErrorException>(Download);
        Assert.Equal((1, 3), progress[^1]);
        Assert.Equal("", test.Stage.LocalStore.Get("dllist"));

        server.UnavailableBundles.Clear();
        Download();
        Assert.Equal(["a", "b", "c"], server.SentBundles);
        Assert.False(Bundles.IsNewDownloadData());
    }

    [Fact]
    public void Bundles_cannot_fill_the_disk()
    {
        var folder = Directory.CreateDirectory(Path.Combine(test.Stage.Device.Folder, "bundles"));
        using (var others = File.Create(Path.Combine(folder.FullName, "others")))
            others.SetLength(256_000_000);
        Bundles.IsNewDownloadData();
        Assert.Throws<Failure>(Download);
    }

    [Theory]
    [InlineData("dllist", "rubbish")]
    [InlineData("dllist_hash", "rubbish")]
    public void A_damaged_list_of_downloads_counts_as_none(string key, string content)
    {
        Bundles.IsNewDownloadData();
        Download();
        test.Stage.LocalStore.Set(key, content);
        Assert.True(Bundles.IsNewDownloadData());
    }

    [Theory]
    [InlineData("card-icon@v2", true)]
    [InlineData("stage-bundle@v0", true)]
    [InlineData("user-bundle@v10", true)]
    [InlineData("sound-bgm@v3", false)]
    public void Only_names_that_match_the_pattern_count_as_new(string name, bool isNew)
    {
        server.BundleHashes.Clear();
        server.BundleHashes[name] = "1";
        Initialize();
        Assert.Equal(isNew, Bundles.IsNewDownloadData("^card|user-bundle@v1|^movie|^particle|^cutscene|^banner-shop|@v0$"));
        Assert.False(Bundles.IsNewDownloadData("", name));
    }

    [Fact]
    public void A_missing_bundle_is_downloaded_on_demand()
    {
        server.UnavailableBundles.Add("a");
        Assert.Null(LoadGreeting("a"));
        server.UnavailableBundles.Clear();
        Assert.Equal("1", LoadGreeting("a"));
        Assert.Null(LoadGreeting("nowhere"));
        Assert.Null(LoadGreeting("a", "nothing"));
        Assert.Equal(["a"], server.SentBundles);
    }

    [Fact]
    public void A_bundle_damaged_on_the_device_is_downloaded_again()
    {
        Assert.Equal("1", LoadGreeting("a"));
        File.WriteAllText(Directory.GetFiles(Path.Combine(test.Stage.Device.Folder, "bundles")).Single(), "half a bundle");
        test.Stage.Assets.UnloadUnused();
        Assert.Null(LoadGreeting("a"));
        Assert.Equal("1", LoadGreeting("a"));
        Assert.Equal(["a", "a"], server.SentBundles);
    }

    string? LoadGreeting(string bundle, string asset = "hello")
    {
        // What was missing is looked for again when the next screen wants it.
        var screen = new Node("Screen", test.Root);
        var greeting = test.Run(() => test.Stage.Assets.Load<string>(bundle, asset, owner: screen));
        screen.Destroy();
        return greeting;
    }

    void Initialize() => test.Run(() => Bundles.Initialize("http://localhost/"));

    void Download() => test.Run(() => Bundles.DownloadAssetBundles(_ => { }, new((done, all) => progress.Add((done, all)))));
}
