using System.Security.Cryptography;
using Morvesk.Content.Art.Effects;

namespace Morvesk.Content.Bundles;

/// <summary>How effects are shown in battle, in bundles named as the master data name them.</summary>
public sealed class EffectBundles(DATAPOOL data)
{
    readonly ILookup<string, string> names = Enumerable.Concat(
            data.sd_AbilityEffect.Select(row => (Bundle: row.AssetBundleDirector(), Name: row.asset)),
            data.sd_BoardObject.Select(row => (Bundle: row.AssetBundleDirector(), Name: row.asset)))
        .Where(timeline => timeline.Name.Length > 0).Distinct().ToLookup(timeline => timeline.Bundle, timeline => timeline.Name);

    public AssetBundleManifest Manifest => new()
    {
        bundles = [.. names.Select(bundle => new AssetBundleVersion { name = bundle.Key, hash = Convert.ToHexStringLower(MD5.HashData(Make(bundle.Key))) })],
    };

    public bool Has(string bundle) => names.Contains(bundle);

    public byte[] Make(string bundle) => AssetBundleFile.Pack(names[bundle].Select(name => KeyValuePair.Create(name, Json.WriteUtf8(EffectList.Find(name)))));
}
