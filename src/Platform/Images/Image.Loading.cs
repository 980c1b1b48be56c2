namespace Morvesk.Platform;

public sealed partial class Image
{
    AssetUse? use;

    /// <summary>Still being loaded, or not found. Nothing is drawn then.</summary>
    bool isMissing;

    /// <summary>
    /// Shows a picture as soon as it is loaded, and nothing until then. If another one is requested meanwhile, as in the rows of a list,
    /// the first is dropped. The picture stays loaded as long as the image shows it.
    /// </summary>
    /// <param name="mask">Name of the picture's mask; by default "name_mask", if there is one.</param>
    /// <returns>Whether the picture is shown now.</returns>
    public Routine<bool> Load(string bundle, string name, string mask = "") => Run(async () =>
    {
        var wanted = Stage.Assets.Use(Assets.KeyOf<Sprite>(bundle, name, mask));
        Show(null, wanted);
        return await Arrival(wanted);
    });

    protected override void OnDestroy() => use?.Dispose();

    protected override void OnCopied()
    {
        use = use?.Again();
        if (isMissing)
            Run(() => Arrival(use!));
    }

    async Task<bool> Arrival(AssetUse wanted)
    {
        await Wait.For(wanted.Arrival);
        if (use != wanted)
            return false;
        sprite = (Sprite?)wanted.Value;
        isMissing = sprite is null;
        return !isMissing;
    }

    void Show(Sprite? shown, AssetUse? next)
    {
        var before = use;
        (sprite, grey, use, isMissing) = (shown, null, next, next is not null);
        before?.Dispose();
    }
}
