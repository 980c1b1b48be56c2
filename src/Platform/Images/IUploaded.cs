using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>What the window has made of a picture.</summary>
public interface IUploaded : IDisposable
{
    /// <summary>Gives the pixels back.</summary>
    void Read(SKBitmap target);
}
