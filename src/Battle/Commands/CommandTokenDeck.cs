using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CommandTokenDeck(Node node) : TokenCommand(node)
{
    protected override async Task Play(UnitParams unit, UnitValue value)
    {
        BattleField.ClearField(TileLayerLevel.ActionUnit);
        await CanvasCardUI.CheckCardBackFace(unit, false);
        await CanvasCardUI.ReturnDeckUnit(unit, actor);
        unit.SetUnitStatus(UNIT_STATUS.DECK);
    }
}
