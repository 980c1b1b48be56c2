using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// Loads the pictures of cards before they appear, and keeps them for the whole battle. Large ones, such as cut-ins,
/// are loaded later.
/// </summary>
sealed class UnitDataLoder : BattlePart, IUnitDataLoder
{
    readonly CardPictures pictures;

    public UnitDataLoder(Node node) : base(node)
    {
        Stage.Register<IUnitDataLoder>(this);
        Stage.Register(this);
        pictures = new(this);
    }

    public Task LoadSleeve(QaPlayer player, QaPlayer enemy)
    {
        if (player.Sleeve is not null)
            CanvasCardUI.DeckImage(true, player.Sleeve);
        if (enemy.Sleeve is not null)
            CanvasCardUI.DeckImage(false, enemy.Sleeve);
        ItemSleeve?[] sleeves = [player.Sleeve, enemy.Sleeve, GameManager.DefaultSleeve];
        return All(sleeves.OfType<ItemSleeve>().Select(sleeve => pictures.PreloadOnce<Sprite>(sleeve.AssetBundle(), sleeve.Asset())));
    }

    public Task LoadUnitGraphic(QaUnitParam unit) => pictures.PreloadOnce(unit.sdata, isOwn: unit.owner == BattleData.myActor);
}
