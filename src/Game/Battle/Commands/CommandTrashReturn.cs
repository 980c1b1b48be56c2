using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CommandTrashReturn(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        GameLock.SetMask();
        foreach (var unit in Units)
        {
            unit.ViewModel(false);
            await CanvasCardUI.DestroyCard(unit, actor);
            unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        }
        GameManager.UpdateCost(actor);
        DeckNumUI.UpdateDeckData();
        GameManager.UpdateDeck();
        GameLock.ReleaseMask();
    }
}
