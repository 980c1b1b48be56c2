using QaGameLib.BattleCore;

namespace Morvesk;

sealed class UnitDataLoder : BattlePart, IUnitDataLoder
{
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
        return Task.CompletedTask;
    }

    public Task LoadUnitGraphic(QaUnitParam card) => Task.CompletedTask;
}
