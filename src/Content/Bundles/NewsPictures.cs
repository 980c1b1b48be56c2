using Morvesk.Content.Art;
using Morvesk.Content.Art.Items;
using Morvesk.Content.Art.Scenery;

namespace Morvesk.Content.Bundles;

/// <summary>The pictures of the news, by their numbers. The game writes the headlines.</summary>
public static class NewsPictures
{
    static readonly Dictionary<int, Painting> Pictures = new()
    {
        [1] = WidePictures.CreateBanner("news-1", "Xiang Yu", BackdropKind.Palace),
        [2] = WidePictures.CreateBanner("news-2", "Zhuge Liang", BackdropKind.PlumBlossom),
        [3] = WidePictures.CreateBanner("news-3", "Guan Yu", BackdropKind.River),
    };

    /// <summary>They change with the painting code.</summary>
    public static IReadOnlyDictionary<int, string> Hashes { get; } =
        Pictures.Keys.ToDictionary(news => news, news => $"news-{news}-{PictureBundles.PaintingVersion}");

    /// <summary>A PNG file.</summary>
    public static byte[] RenderPng(int newsId) => Pictures[newsId].ToPng();
}
