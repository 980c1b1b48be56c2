namespace Morvesk.Platform;

/// <summary>Brings pictures to the graphics card before they are first drawn. Only the window can.</summary>
public interface IUploader
{
    void Upload(Picture picture);
}
