using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// Brings what is seen of cards before they come, each picture once for all who share it. It stays for the whole battle; only cut-ins, which
/// are large, come when they are first shown.
/// </summary>
sealed class UnitDataLoder : BattlePart, IUnitDataLoder
{
    readonly HashSet<(string Bundle, string Name)> known = [];

    public UnitDataLoder(Node node) : base(node)
    {
        Stage.Put<IUnitDataLoder>(this);
        Stage.Put(this);
    }

    public Task LoadSleeve(QaPlayer player, QaPlayer enemy)
    {
        if (player.Sleeve is not null)
            CanvasCardUI.DeckImage(true, player.Sleeve);
        if (enemy.Sleeve is not null)
            CanvasCardUI.DeckImage(false, enemy.Sleeve);
        ItemSleeve?[] sleeves = [player.Sleeve, enemy.Sleeve, GameManager.DefaultSleeve];
        return All(sleeves.OfType<ItemSleeve>().Select(sleeve => Load<Sprite>(sleeve.AssetBundle(), sleeve.Asset())));
    }

    public Task LoadUnitGraphic(QaUnitParam unit)
    {
        var (card, isOwn) = (unit.sdata, unit.owner == BattleData.myActor);
        List<Task> all = [Load<Sprite>(card.AssetBundleCard(), $"{card.AssetCard()}_hand"), Load<Sprite>(card.AssetBundleThumb(), card.AssetFace(isOwn))];
        if (Array.Find(SD.sd_Model, row => row.ID == card.bushou_id) is { } model)
            all.Add(Load<PuppetSheet>(model.AssetBundle(), isOwn ? model.player_unit : model.enemy_unit));
        return All(all);
    }

    Task Load<T>(string bundle, string name) where T : class =>
        known.Add((bundle, name)) ? Stage.Assets.Load<T>(bundle, name, owner: this) : Task.CompletedTask;
}
