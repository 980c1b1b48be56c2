using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A card was played into an ambush.</summary>
sealed class CommandHukuhe(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        // The placed unit before and after, then the ambusher.
        if (unitValue.ElementAtOrDefault(1) is not { unit: { } placed, value.units: { } record })
            return;
        var owner = placed.qaUnit.owner;
        GameLock.SetMask();
        _ = Run(() => placed.View.ShowCard());
        await Seconds(0.5f);
        await AbilityBattleManager.PlayHukuhei();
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
        DeckNumUI.UpdateDeckData();
        placed.ViewCard(false);
        GameLock.ReleaseMask();
    }
}
