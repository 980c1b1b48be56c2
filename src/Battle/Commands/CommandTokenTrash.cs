using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CommandTokenTrash(Node node) : TokenCommand(node)
{
    protected override async Task Play(UnitParams unit, UnitValue value)
    {
        GameLock.SetMask();
        await CanvasCardUI.DestroyCard(unit, actor);
        unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        GameLock.ReleaseMask();
        await Seconds(0.25f);
    }
}
