using Lib;
using staticdata;

namespace Morvesk;

/// <summary>Pictures of cards, emblems, titles and ranks.</summary>
public static class Extensions
{
    /// <summary>The card that leads a deck.</summary>
    public static Card Leader(this user_decks deck, DATAPOOL data) => data.sd_Card.First(card => card.ID == deck.general_card_id);

    /// <summary>The figure of a card alone, without a background.</summary>
    public static Task<Sprite?> LoadCutinAsync(this Card card, ABLoader loader) =>
        loader.SpriteWithMaskAsync(card.AssetCutin(), card.AssetBundleCutin());

    /// <summary>Shows an emblem, or nothing for a player without one, and waits for the picture.</summary>
    public static Task<bool> SetEmblemAsync(this Image image, int emblemid) =>
        image.Stage.Data.Item.GetItemEmblemInfo(emblemid) is { } emblem ? image.ShowPicture(emblem.AssetBundle(), emblem.Asset()) : image.HidePicture();

    /// <summary>Shows a title, or nothing for a player without one, and waits for the picture.</summary>
    public static Task<bool> SetTitleAsync(this Image image, int titleid) =>
        image.Stage.Data.Profile.GetTitleData(titleid) is { } title ? image.ShowPicture(title.AssetBundle(), title.Asset()) : image.HidePicture();

    /// <summary>Shows the icon of a rank, and waits for the picture.</summary>
    public static Task<bool> SetRankIconAsync(this Image image, int rankid) =>
        image.Stage.RPCPc.GetRankTable(rankid) is { } rank ? image.ShowPicture(rank.AssetBundle(), rank.Asset(), rank.AssetMask()) : image.HidePicture();

    static Task<bool> ShowPicture(this Image image, string bundle, string name, string mask = "")
    {
        image.Enabled = true;
        return image.Load(bundle, name, mask);
    }

    static Task<bool> HidePicture(this Image image)
    {
        image.Enabled = false;
        return Task.FromResult(false);
    }
}
