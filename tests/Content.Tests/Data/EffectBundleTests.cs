using System.IO.Compression;
using Morvesk.Content.Bundles;
using Morvesk.Content.Data;
using Xunit;

namespace Morvesk.Content.Tests.Data;

public sealed class EffectBundleTests
{
    [Fact]
    public void Every_effect_that_the_data_show_has_a_timeline()
    {
        var data = GameData.Build();
        var bundles = new EffectBundles(data);
        var files = bundles.Manifest.bundles.ToDictionary(bundle => bundle.name, bundle => bundles.Make(bundle.name));
        foreach (var effect in data.sd_AbilityEffect.Where(effect => effect.asset is not ""))
            Assert.True(Json.Read<AbilityPlayBase>(AssetBundleFile.Read(new MemoryStream(files[effect.AssetBundleDirector()]), effect.asset)).duration > 0);
    }

    /// <summary>Its hash is that of the file: a time in it would offer every player the same effects again at each start.</summary>
    [Fact]
    public void A_bundle_tells_no_time()
    {
        using var archive = new ZipArchive(new MemoryStream(AssetBundleFile.Pack([new("rain", [1, 2, 3])])));
        Assert.Equal(1980, archive.Entries[0].LastWriteTime.Year);
    }
}
