using Morvesk.Content.Art;
using Morvesk.Content.Art.Items;
using Morvesk.Content.Art.Scenery;

namespace Morvesk.Content.Bundles;

/// <summary>The pictures above the news, by the number of the news.</summary>
public static class NewsPictures
{
    static readonly Dictionary<int, Painting> Pictures = new()
    {
        [1] = Vistas.Banner("news-1", "Xiang Yu", Scene.Palace, "The curtain rises"),
        [2] = Vistas.Banner("news-2", "Zhuge Liang", Scene.PlumBlossom, "Swap decks with friends"),
        [3] = Vistas.Banner("news-3", "Guan Yu", Scene.River, "Your progress is safe"),
    };

    /// <summary>A PNG file, or none.</summary>
    public static byte[]? Make(int news) => Pictures.GetValueOrDefault(news)?.ToPng();
}
