using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A card was played into an ambush.</summary>
sealed class CommandHukuhe(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        // The placed unit, then the ambusher, each before and after.
        if (unitValue is not [_, { unit: { } placed, value.units: { } record }, { value.units: { } lurking }, { unit: { } ambusher, value.units: { } struck }])
            return;
        var owner = placed.Owner;
        // An ambusher that was hit in return left its ambush before this record, but only the show should reveal it.
        var isRevealed = ambusher.IsHiddenRecord(lurking) && !struck.Hukuhei();
        if (isRevealed)
            ambusher.ViewModel(false);
        GameLock.SetMask();
        placed.SetUnitStatus(UNIT_STATUS.NONE);
        _ = Run(() => placed.View.ShowCard());
        await Seconds(0.5f);
        await AbilityBattleManager.PlayHukuhei();
        if (isRevealed)
            ambusher.ViewModel(true);
        if (record.isdead)
        {
            await CanvasCardUI.RemoveUnit_NoEffect(placed, owner);
            await CanvasCardUI.DestroyCard_sp(placed, owner);
            placed.SetUnitStatus(UNIT_STATUS.DESTROY);
        }
        else
        {
            placed.SetCardBackFace(false);
            _ = Run(() => CanvasCardUI.UpdatePosition(owner));
        }
        UpdateParams();
        placed.ViewCard(false);
        GameLock.ReleaseMask();
    }
}
