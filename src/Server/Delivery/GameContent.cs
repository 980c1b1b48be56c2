using Morvesk.Content.Bundles;
using Morvesk.Content.Data;

namespace Morvesk.Server;

/// <summary>The game's own master data and pictures.</summary>
public sealed class GameContent : IContentSource
{
    readonly Task<DATAPOOL> masterData = Task.Run(GameData.Build); // while the server starts
    readonly Lazy<PictureBundles> bundles;

    public GameContent() => bundles = new(() => new(MasterData, Console.Error.WriteLine));

    public DATAPOOL MasterData => masterData.Result;

    public AssetBundleManifest Manifest => bundles.Value.Manifest;

    public byte[] MakeBundle(string name) => bundles.Value.Make(name);

    public IReadOnlyDictionary<int, string> NewsPictures => Content.Bundles.NewsPictures.Hashes;

    public byte[] MakeNewsPicture(int infoId) => Content.Bundles.NewsPictures.Make(infoId);
}
