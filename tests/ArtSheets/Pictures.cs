using Morvesk.Content.Art;
using SkiaSharp;

namespace Morvesk.ArtSheets;

static class Pictures
{
    public static int Save(string folder, string[] names)
    {
        Directory.CreateDirectory(folder);
        foreach (var name in names)
        {
            if (Kit.Find(name) is not { } picture)
            {
                Console.Error.WriteLine($"There is no picture \"{name}\".");
                return 1;
            }
            Save(Path.Combine(folder, name + ".png"), picture.Paint(2));
        }
        return 0;
    }

    public static void Save(string path, SKBitmap bitmap)
    {
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
    }
}
