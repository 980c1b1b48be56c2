using Morvesk.Content.Bundles;
using Morvesk.Content.Data;

namespace Morvesk.Server;

/// <summary>The game's own master data, pictures and effects.</summary>
public sealed class GameContent : IContentSource
{
    readonly Task<DATAPOOL> masterData = Task.Run(GameData.Build); // built while the server starts
    readonly Lazy<PictureBundles> pictures;
    readonly Lazy<EffectBundles> effects;

    public GameContent()
    {
        pictures = new(() => new(MasterData, Console.Error.WriteLine));
        effects = new(() => new(MasterData));
    }

    public DATAPOOL MasterData => masterData.Result;

    public AssetBundleManifest Manifest => new() { bundles = [.. pictures.Value.Manifest.bundles, .. effects.Value.Manifest.bundles] };

    public byte[] MakeBundle(string name) => effects.Value.Has(name) ? effects.Value.Build(name) : pictures.Value.Build(name);

    public IReadOnlyDictionary<int, string> NewsPictureHashes => Content.Bundles.NewsPictures.Hashes;

    public byte[] MakeNewsPicture(int infoId) => Content.Bundles.NewsPictures.RenderPng(infoId);
}
