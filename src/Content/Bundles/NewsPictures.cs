using Morvesk.Content.Art;
using Morvesk.Content.Art.Items;
using Morvesk.Content.Art.Scenery;

namespace Morvesk.Content.Bundles;

/// <summary>The pictures of the news, by their numbers. The game writes the headlines.</summary>
public static class NewsPictures
{
    static readonly Dictionary<int, Painting> Pictures = new()
    {
        [1] = Vistas.Banner("news-1", "Xiang Yu", Scene.Palace),
        [2] = Vistas.Banner("news-2", "Zhuge Liang", Scene.PlumBlossom),
        [3] = Vistas.Banner("news-3", "Guan Yu", Scene.River),
    };

    /// <summary>A PNG file, or none.</summary>
    public static byte[]? Make(int news) => Pictures.GetValueOrDefault(news)?.ToPng();
}
