using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A duel between two generals, already decided by the engine. The challenge may have gone unanswered.</summary>
sealed class CommandKetto(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        // Each general has two values: before and after.
        var starter = unitValue.ElementAtOrDefault(1);
        var challenged = unitValue.ElementAtOrDefault(3);
        GameLock.SetMask();
        AbilityBattleManager.Expect(starter?.unit, challenged?.unit);
        GameUI.ViewUnitStatus(false);
        UnitStatus.Reset();
        Show(starter?.unit);
        Show(challenged?.unit);
        await Seconds(1);
        await (IsMine ? AbilityBattleManager.PlayDuel(starter, challenged, true) : AbilityBattleManager.PlayDuel(challenged, starter, false));
        foreach (var value in new[] { starter, challenged })
        {
            if (value is not { unit: { } unit, value.units: { } record })
                continue;
            // The engine has already discarded and healed a fallen unit.
            if (record.isdead)
                await TakeOut(unit);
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
        _ = Run(() => unit.View.ShowCard());
    }

    async Task TakeOut(UnitParams unit)
    {
        var owner = unit.Owner;
        await CanvasCardUI.RemoveUnit_NoEffect(unit, owner);
        await CanvasCardUI.DestroyCard_sp(unit, owner);
        unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        _ = Run(() => CanvasCardUI.UpdatePosition(owner));
    }
}
