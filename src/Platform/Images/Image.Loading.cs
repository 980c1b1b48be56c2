namespace Morvesk.Platform;

public sealed partial class Image
{
    AssetHandle? handle;

    /// <summary>Still being loaded, or not found. Nothing is drawn then.</summary>
    bool isSpriteUnavailable;

    /// <summary>
    /// Shows a picture as soon as it is loaded, and nothing until then. If another one is requested meanwhile, as in the rows of a list,
    /// the first is dropped. The picture stays loaded as long as the image shows it.
    /// </summary>
    /// <param name="mask">Name of the picture's mask; by default "name_mask", if there is one.</param>
    /// <returns>Whether the picture is shown now.</returns>
    public Routine<bool> Load(string bundle, string name, string mask = "") => Run(async () =>
    {
        var wanted = Stage.Assets.Use(Assets.GetKey<Sprite>(bundle, name, mask));
        Show(null, wanted);
        return await ShowWhenLoaded(wanted);
    });

    protected override void OnDestroy() => handle?.Dispose();

    protected override void OnCopied()
    {
        handle = handle?.Duplicate();
        if (isSpriteUnavailable)
            Run(() => ShowWhenLoaded(handle!));
    }

    async Task<bool> ShowWhenLoaded(AssetHandle wanted)
    {
        await Wait.For(wanted.LoadFinished);
        if (handle != wanted)
            return false;
        sprite = (Sprite?)wanted.Value;
        isSpriteUnavailable = sprite is null;
        return !isSpriteUnavailable;
    }

    void Show(Sprite? shown, AssetHandle? next)
    {
        var before = handle;
        (sprite, grey, handle, isSpriteUnavailable) = (shown, null, next, next is not null);
        before?.Dispose();
    }
}
