using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A card was played into an ambush.</summary>
sealed class CommandHukuhe(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        // The placed unit, then the ambusher, each before and after.
        if (unitValue is not [_, { unit: { } placedUnit, value.units: { } record }, { value.units: { } ambusherBefore },
            { unit: { } ambusher, value.units: { } ambusherAfter }])
            return;
        var owner = placedUnit.Owner;
        // An ambusher that was hit in return left its ambush before this record, but only the show should reveal it.
        var isRevealed = ambusher.IsHiddenEnemyIn(ambusherBefore) && !ambusherAfter.Hukuhei();
        if (isRevealed)
            ambusher.ViewModel(false);
        GameLock.SetMask();
        placedUnit.SetUnitStatus(UNIT_STATUS.NONE);
        _ = Run(() => placedUnit.View.ShowCardInMiddle());
        await Seconds(0.5f);
        await AbilityBattleManager.PlayHukuhei();
        if (isRevealed)
            ambusher.ViewModel(true);
        if (record.isdead)
        {
            await CanvasCardUI.RemoveUnit_NoEffect(placedUnit, owner);
            await CanvasCardUI.DestroyCard_sp(placedUnit, owner);
            placedUnit.SetUnitStatus(UNIT_STATUS.DESTROY);
        }
        else
        {
            placedUnit.SetCardBackFace(false);
            _ = Run(() => CanvasCardUI.UpdatePosition(owner));
        }
        UpdateUnits();
        placedUnit.ViewCard(false);
        GameLock.ReleaseMask();
    }
}
