namespace Morvesk.Platform;

/// <summary>
/// An asset that owns a picture, which is uploaded before it is first shown, counts as memory in use, and is disposed with the asset.
/// </summary>
public interface IHasPicture
{
    Picture Picture { get; }
}
