namespace Morvesk.Platform;

public sealed partial class Image
{
    AssetUse? use;

    /// <summary>Being loaded, or not found: there is nothing to see then.</summary>
    bool isMissing;

    /// <summary>
    /// Shows a picture as soon as it is loaded, and nothing until then. Asked for another one meanwhile, as in the rows of a list,
    /// it drops the first. The picture stays loaded for as long as the image shows it.
    /// </summary>
    /// <param name="mask">Name of the picture's mask; without one "name_mask" is looked for.</param>
    /// <returns>Whether it is seen now.</returns>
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
