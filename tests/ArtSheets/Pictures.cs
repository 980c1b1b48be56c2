using Morvesk.Content.Art;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Data;
using SkiaSharp;

namespace Morvesk.ArtSheets;

static class Pictures
{
    static readonly Lazy<Dictionary<string, staticdata.Card>> Cards =
        new(() => GameData.Build().sd_Card.DistinctBy(card => card.name).ToDictionary(card => card.name, StringComparer.OrdinalIgnoreCase));

    /// <summary>Saves the pictures and cards with these names. Unlike sheets and sounds, none are saved if there are no names.</summary>
    public static int SaveByName(string folder, string[] names)
    {
        Directory.CreateDirectory(folder);
        foreach (var name in names)
        {
            if ((PictureKit.Find(name) ?? FindCardFace(name)) is not { } picture)
            {
                Console.Error.WriteLine($"There is no picture and no card \"{name}\".");
                return 1;
            }
            Save(Path.Combine(folder, name + ".png"), picture.Paint(2));
        }
        return 0;
    }

    static Painting? FindCardFace(string card) => Cards.Value.GetValueOrDefault(card) is { } row
        ? new(row.name, 300, 400, (canvas, box) => CardFace.Paint(canvas, box, CardArtSelector.Choose(row)))
        : null;

    public static void Save(string path, SKBitmap bitmap)
    {
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
    }
}
