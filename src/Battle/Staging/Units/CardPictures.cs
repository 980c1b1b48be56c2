using staticdata;

namespace Morvesk;

/// <summary>The pictures that a battle always shows of its cards. Cards share them, and they are kept for as long as their owner lives.</summary>
sealed class CardPictures(Owner owner)
{
    readonly HashSet<(string Bundle, string Name)> requested = [];

    public Task PreloadOnce(Card card, bool isOwn)
    {
        List<Task> all =
        [
            PreloadOnce<Sprite>(card.AssetBundleCard(), $"{card.AssetCard()}_hand"),
            PreloadOnce<Sprite>(card.AssetBundleThumb(), card.AssetFace(isOwn)),
        ];
        if (Array.Find(owner.Stage.SD.sd_Model, row => row.ID == card.bushou_id) is { } model)
            all.Add(PreloadOnce<PuppetSheet>(model.AssetBundle(), isOwn ? model.player_unit : model.enemy_unit));
        return Wait.All(all);
    }

    /// <summary>Only the first request waits until the picture has loaded.</summary>
    public Task PreloadOnce<T>(string bundle, string name) where T : class =>
        requested.Add((bundle, name)) ? owner.Stage.Assets.Load<T>(bundle, name, owner: owner) : Task.CompletedTask;
}
