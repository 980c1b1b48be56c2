namespace Morvesk.Platform;

/// <summary>Where assets come from: painters, a folder, downloaded bundles. Asked on worker threads, several at once.</summary>
public interface IAssetSource
{
    /// <summary>
    /// Whether it answers in no time, so that no worker is needed: what is wanted in one frame then always comes in the next.
    /// </summary>
    bool IsInstant => false;

    /// <summary>
    /// None for what does not exist. Beside the type itself, a <see cref="Sprite"/> may come as the bytes of a picture file and
    /// a text as UTF-8. What it gives is taken over: a sprite's picture is disposed of when nobody uses it any more.
    /// </summary>
    /// <param name="bundle">Empty for what ships with the program.</param>
    object? Load(string bundle, string name, Type type);

    /// <summary>What a bundle holds, for those who want all of it.</summary>
    IEnumerable<string> Names(string bundle) => [];
}
