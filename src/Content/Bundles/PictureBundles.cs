using System.Security.Cryptography;
using System.Text;
using Morvesk.Content.Art;
using Morvesk.Content.Art.Basics;

namespace Morvesk.Content.Bundles;

/// <summary>
/// The seasonal pictures, which the game downloads from its server, in bundles named as in the master data. The game paints all others
/// itself: cards, since nobody wants to wait for hundreds of downloads, and tips, which are shown while these bundles are on their way.
/// A bundle is painted on demand.
/// </summary>
/// <param name="report">Called for each picture that doesn't exist yet.</param>
public sealed class PictureBundles(DATAPOOL data, Action<string>? report = null)
{
    /// <summary>Identifies the painting code and the font: without a font, the text in pictures is missing.</summary>
    internal static readonly string PaintingVersion = Digest($"{typeof(Painting).Module.ModuleVersionId} {Lettering.TitleFamily}");

    readonly Artwork artwork = new(data, report);
    readonly ILookup<string, string> pictures = GetAssetNames(data).Where(picture => picture.Name.Length > 0).Distinct().ToLookup(picture => picture.Bundle, picture => picture.Name);

    /// <summary>The hashes change with the names of the pictures and with the painting code.</summary>
    public AssetBundleManifest Manifest => new()
    {
        bundles = [.. pictures.Select(bundle => new AssetBundleVersion { name = bundle.Key, hash = Digest($"{PaintingVersion} {string.Join(' ', bundle)}") })],
    };

    /// <summary>An unknown bundle comes out empty.</summary>
    public byte[] Build(string bundle) => AssetBundleFile.Pack(
        from name in pictures[bundle].AsParallel()
        let painting = artwork.FindOrPlaceholder(bundle, name)
        where painting is not null
        select KeyValuePair.Create(name, painting.ToPng()));

    static IEnumerable<(string Bundle, string Name)> GetAssetNames(DATAPOOL data) =>
    [
        .. data.sd_HomeBanner.Select(row => (row.AssetBundle(), row.Asset())),
        .. data.sd_ShopGacha.SelectMany(row => new[] { (row.AssetBundle(), row.Asset()), (row.AssetBundle(), row.LargeAsset()) }),
        .. data.sd_ShopTitle.Select(row => (row.AssetBundle(), row.Asset())),
        .. data.sd_ShopCategory.Select(row => (row.AssetBundle(), row.Asset())),
        .. data.sd_ShopItem.SelectMany(row => new[] { (row.AssetBundle(), row.Asset()), (row.DetailAssetBundle(), row.DetailAsset()) }),
        .. data.sd_LoginBonus.Select(row => (row.AssetBundle(), row.Asset())),
        .. data.sd_Help.Select(row => (row.AssetBundle(), row.Asset())),
        .. data.sd_Stage.SelectMany(row => new[] { (row.AssetBundle(), row.Asset()), (row.AssetBundle(), row.AssetLarge()) }),
    ];

    static string Digest(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}
