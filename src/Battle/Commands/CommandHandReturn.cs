using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>An ability brings a card into a hand, from wherever it was.</summary>
sealed class CommandHandReturn(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (Units.FirstOrDefault() is not { } unit)
            return;
        if (unit.IsModelVisible)
            await unit.View.Fold();
        unit.SetUnitStatus(UNIT_STATUS.RETURN);
        unit.ViewModel(false);
        BattleField.ClearField(TileLayerLevel.ActionUnit);
        unit.SetUnitStatus(UNIT_STATUS.HAND);
        await CanvasCardUI.ReturnUnit(unit, actor);
        GameLock.ReleaseMask();
    }
}
