using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A unit goes from the board into a deck.</summary>
sealed class CommandDeckReturn(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (Units.FirstOrDefault() is not { } unit)
            return;
        SoundManager.PlaySE(SE.Damage);
        GameLock.SetMask();
        if (unit.IsModelVisible)
            await unit.View.Fold();
        unit.SetUnitStatus(UNIT_STATUS.RETURN);
        unit.ViewModel(false);
        BattleField.ClearField(TileLayerLevel.ActionUnit);
        await CanvasCardUI.ReturnDeckUnit(unit, actor);
        unit.SetUnitStatus(UNIT_STATUS.DECK);
        GameLock.ReleaseMask();
    }
}
