using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>A picture as uploaded by the window.</summary>
public interface IUploadedPicture : IDisposable
{
    /// <summary>Copies the pixels back.</summary>
    void CopyTo(SKBitmap target);
}
