namespace Morvesk.Platform;

/// <summary>Uploads pictures to the graphics card before they are first drawn. Only the window can do that.</summary>
public interface IUploader
{
    void Upload(Picture picture);
}
