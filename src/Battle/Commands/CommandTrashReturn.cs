using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Discards cards, and units that no longer fit in the hand.</summary>
sealed class CommandTrashReturn(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        GameLock.SetMask();
        foreach (var unit in Units)
        {
            if (unit.IsModelVisible)
            {
                await unit.View.Fold();
                unit.ViewCard(true);
            }
            unit.ViewModel(false);
            unit.SetUnitStatus(UNIT_STATUS.NONE);
            await CanvasCardUI.DestroyCard(unit, actor);
            unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        }
        GameLock.ReleaseMask();
    }
}
