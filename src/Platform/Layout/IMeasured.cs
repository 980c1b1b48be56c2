namespace Morvesk.Platform;

/// <summary>Something with a preferred size: a text, a picture, a layout group. <see cref="FitContent"/> uses it.</summary>
public interface IMeasured
{
    float PreferredWidth { get; }

    /// <param name="width">The available width; a text needs more lines when it is narrow.</param>
    float GetPreferredHeight(float width);
}
