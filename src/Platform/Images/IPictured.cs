namespace Morvesk.Platform;

/// <summary>
/// An asset that owns a picture. The picture is uploaded before it is first seen, weighs what its pixels weigh, and goes with the asset.
/// </summary>
public interface IPictured
{
    Picture Picture { get; }
}
