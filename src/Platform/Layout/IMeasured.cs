namespace Morvesk.Platform;

/// <summary>Knows how large it would like to be: a text, a picture, a layout group. <see cref="FitContent"/> asks for it.</summary>
public interface IMeasured
{
    float WantedWidth { get; }

    /// <param name="width">What it gets; a text needs more lines when there is less.</param>
    float WantedHeight(float width);
}
