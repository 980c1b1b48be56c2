using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A duel between two generals, already decided by the engine. The challenge may have gone unanswered.</summary>
sealed class CommandKetto(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        // Each general has two values: before and after.
        var challenger = unitValue.ElementAtOrDefault(1);
        var opponent = unitValue.ElementAtOrDefault(3);
        GameLock.SetMask();
        AbilityBattleManager.PreloadDuel(challenger?.unit, opponent?.unit);
        GameUI.ViewUnitStatus(false);
        UnitStatus.Reset();
        Show(challenger?.unit);
        Show(opponent?.unit);
        await Seconds(1);
        await (IsMine ? AbilityBattleManager.PlayDuel(challenger, opponent, true) : AbilityBattleManager.PlayDuel(opponent, challenger, false));
        foreach (var value in new[] { challenger, opponent })
        {
            if (value is not { unit: { } unit, value.units: { } record })
                continue;
            // The engine has already discarded and healed a fallen unit.
            if (record.isdead)
                await Discard(unit);
            else
                unit.ViewCard(false);
        }
        GameUI.ViewUnitStatus(true);
        GameLock.ReleaseMask();
    }

    void Show(UnitParams? unit)
    {
        if (unit is null)
            return;
        if (unit.GetUnitStatus() == UNIT_STATUS.HAND)
            unit.SetUnitStatus(UNIT_STATUS.NONE);
        _ = Run(() => unit.View.ShowCardInMiddle());
    }

    async Task Discard(UnitParams unit)
    {
        var owner = unit.Owner;
        await CanvasCardUI.RemoveUnit_NoEffect(unit, owner);
        await CanvasCardUI.DestroyCard_sp(unit, owner);
        unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        _ = Run(() => CanvasCardUI.UpdatePosition(owner));
    }
}
