using Morvesk.Content.Bundles;
using Morvesk.Content.Data;
using SkiaSharp;

namespace Morvesk.Tests;

public sealed class PictureBundleTests
{
    [Fact]
    public void Every_bundle_holds_painted_pictures_under_the_names_of_the_data()
    {
        var data = GameData.Build();
        var missing = new List<string>();
        var bundles = new PictureBundles(data, missing.Add);
        Assert.Equal(Json.Write(bundles.Manifest), Json.Write(new PictureBundles(data).Manifest));

        var files = bundles.Manifest.bundles.ToDictionary(bundle => bundle.name, bundle => bundles.Build(bundle.name));
        Assert.Empty(missing);
        foreach (var file in files.Values)
            Assert.All(AssetBundleFile.ReadNames(new MemoryStream(file)), name => Assert.True(SKBitmap.DecodeBounds(AssetBundleFile.Read(new MemoryStream(file), name)).Width > 0));
        var banner = data.sd_HomeBanner[0];
        Assert.Contains(banner.Asset(), AssetBundleFile.ReadNames(new MemoryStream(files[banner.AssetBundle()])));
    }
}
