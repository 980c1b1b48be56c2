using System.Net;
using System.Text.RegularExpressions;

namespace Morvesk.Server.Tests;

public sealed class ContentTests : RunningServer
{
    readonly HttpClient http = new();
    readonly TestContent content = new();

    private protected override IContentSource Content => content;

    [Fact]
    public async Task Master_data_arrives_whole_and_its_version_changes_only_with_it()
    {
        await Game.Start();
        var version = Game.DataVersion;
        var file = await http.GetByteArrayAsync($"{Server.LocalAddress}data/mst?time=20120000");
        Assert.Equal(Json.Write(content.MasterData.sd_Card), Json.Write(MasterFile.Unpack(file, version).sd_Card));

        await Restart();
        await Game.Start();
        Assert.Equal(version, Game.DataVersion);

        content.MasterData.sd_Card[0].cost++;
        await Restart();
        await Game.Start();
        Assert.NotEqual(version, Game.DataVersion);
    }

    [Theory]
    [InlineData("Linux")]
    [InlineData("Windows")]
    public async Task Every_platform_finds_the_manifest_and_its_bundles(string folder)
    {
        var manifest = Json.Read<AssetBundleManifest>(await http.GetStringAsync($"{Server.LocalAddress}content/{folder}/{folder}?time=1"));
        foreach (var bundle in manifest.bundles)
        {
            using var answer = await http.GetAsync($"{Server.LocalAddress}content/{folder}/{bundle.name}?time=1");
            Assert.Equal($"what is in {bundle.name}", await answer.Content.ReadAsStringAsync());
            Assert.NotNull(answer.Content.Headers.ContentLength);
        }
        Assert.Equal(2, manifest.bundles.Length);
    }

    [Fact]
    public async Task A_bundle_is_made_once_for_all_who_ask_and_for_all_time()
    {
        var bundle = "content/Linux/card-bundle@v1";
        await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => http.GetStringAsync(Server.LocalAddress + bundle)));
        await Restart();
        await http.GetStringAsync(Server.LocalAddress + bundle);
        Assert.Equal(1, content.BundlesMade);

        content.Manifest.bundles[0].hash = "cc";
        await Restart();
        await http.GetStringAsync(Server.LocalAddress + bundle);
        Assert.Equal(2, content.BundlesMade);
        Assert.StartsWith("cc", Assert.Single(CachedFiles).Name); // the old one is gone
    }

    [Fact]
    public async Task A_damaged_bundle_is_made_anew()
    {
        var bundle = Server.LocalAddress + "content/Linux/card-bundle@v1";
        var original = await http.GetStringAsync(bundle);
        using (var file = Assert.Single(CachedFiles).OpenWrite())
            file.SetLength(5);
        await Restart();
        Assert.Equal(original, await http.GetStringAsync(bundle));
        Assert.Single(CachedFiles);
    }

    [Theory]
    [InlineData(0, HttpStatusCode.InternalServerError)]
    [InlineData(28, HttpStatusCode.InsufficientStorage)] // there is no space left
    public async Task A_bundle_that_could_not_be_made_is_tried_again(int error, HttpStatusCode status)
    {
        content.BundleError = new IOException("The painter has no paint.", error);
        Assert.Equal(status, (await http.GetAsync(Server.LocalAddress + "content/Linux/card-bundle@v1")).StatusCode);
        content.BundleError = null;
        Assert.Equal("what is in card-bundle@v1", await http.GetStringAsync(Server.LocalAddress + "content/Linux/card-bundle@v1"));
    }

    [Theory]
    [InlineData("content/Linux/unknown")]
    [InlineData("content/Linux/..%2F..%2Fsecret")]
    [InlineData("pages/..%2FNews%2F1.html")]
    [InlineData("pages/unknown.html")]
    [InlineData("news/7.png")]
    [InlineData("secret")]
    public async Task What_is_not_offered_is_not_found(string path) =>
        Assert.Equal(HttpStatusCode.NotFound, (await http.GetAsync(Server.LocalAddress + path)).StatusCode);

    [Fact]
    public async Task Every_page_that_the_game_opens_is_there_and_so_is_what_it_links_to()
    {
        await Game.Call("Connection/get");
        var pool = Game.Pool;
        string[] fileNames = ["term.html", "shikin.html", "tokusyouhou.html", "help.html", "credits.html", "License_Android.html"];
        string[] pages = [pool.policy, pool.supporturl, pool.websiteurl, pool.plonvantlewebsiteurl, pool.androidstoreurl, .. fileNames.Select(page => pool.webviewurl + page)];
        foreach (var page in pages)
        {
            var html = await http.GetStringAsync(page);
            foreach (Match link in Regex.Matches(html, "href=\"([^\"]*)\""))
                Assert.Contains("<h1>", await http.GetStringAsync(new Uri(new Uri(page), link.Groups[1].Value)));
        }
    }

    [Fact]
    public async Task The_news_comes_with_its_texts_and_pictures()
    {
        await Game.Start();
        await Game.Call("Information/getInformation");
        foreach (var item in Game.Pool.information!.list)
        {
            await Game.Call("Information/getInformationDetail", new { item.info_id });
            Assert.Contains($"<h1>{item.info_title}</h1>", Game.Pool.information.detail!.info_body);
        }
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal([1, 2, 3], await http.GetByteArrayAsync(Game.Pool.information.banner[0].info_image_url));
            await Restart();
        }
        Assert.Equal(1, content.PicturesMade);
    }

    FileInfo[] CachedFiles => Folder.GetDirectories("bundle-cache")[0].GetFiles();

    async Task Restart()
    {
        await Server.DisposeAsync();
        await StartServer(Game.Address);
    }
}
