using System.Security.Cryptography;
using Morvesk.Content.Art.Effects;

namespace Morvesk.Content.Bundles;

/// <summary>The animations of effects in battle, in bundles named as in the master data.</summary>
public sealed class EffectBundles(DATAPOOL data)
{
    readonly ILookup<string, string> names = GetAssetNames(data).Where(timeline => timeline.Name.Length > 0).Distinct()
        .ToLookup(timeline => timeline.Bundle, timeline => timeline.Name);

    public AssetBundleManifest Manifest => new()
    {
        bundles = [.. names.Select(bundle => new AssetBundleVersion { name = bundle.Key, hash = Convert.ToHexStringLower(MD5.HashData(Build(bundle.Key))) })],
    };

    public bool Has(string bundle) => names.Contains(bundle);

    /// <summary>An unknown bundle comes out empty.</summary>
    public byte[] Build(string bundle) => AssetBundleFile.Pack(
        from name in names[bundle]
        let effect = EffectList.Find(name)
        where effect is not null
        select KeyValuePair.Create(name, Json.WriteUtf8(effect)));

    static IEnumerable<(string Bundle, string Name)> GetAssetNames(DATAPOOL data) =>
    [
        .. data.sd_AbilityEffect.Select(row => (row.AssetBundleDirector(), row.asset)),
        .. data.sd_BoardObject.Select(row => (row.AssetBundleDirector(), row.asset)),
        .. data.sd_AbilityContents.Select(row => (row.AssetBundleDirector(), row.asset)),
    ];
}
