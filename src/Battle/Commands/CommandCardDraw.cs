using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Draws a card, or burns it if the hand is full.</summary>
sealed class CommandCardDraw(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (unitValue is not [{ unit: { } unit, value.units: { } card }, ..])
            return;
        if (card.status == UNIT_STATUS.DESTROY)
            await Burn(unit);
        else
        {
            unit.UpdateParam(card);
            await UnitActionPlayer.DrawCard(unit, actor);
            if (InitializeDraw.CheckFinish())
                EmotionManager.CPUEmotion(actor, "Draw_1", "", 0);
        }
    }

    async Task Burn(UnitParams unit)
    {
        GameLock.SetMask();
        unit.SetUnitStatus(UNIT_STATUS.NONE);
        await CanvasCardUI.DestroyCard(unit, actor);
        unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        GameLock.ReleaseMask();
    }
}
