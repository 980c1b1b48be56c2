using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>One effect of an ability.</summary>
sealed class CommandDoAbility(Node node) : EffectCommand(node)
{
    protected override (string, string)? TimelineAsset =>
        Array.Find(SD.sd_AbilityEffect, row => row.ID == param) is { } effect ? (effect.AssetBundleDirector(), effect.Asset())
        : param == 0 && Ground is { } ground ? (ground.AssetBundleDirector(), ground.asset) : null;

    /// <summary>The ground under the unit. If the record names no effect, this is what holds it.</summary>
    BoardObject? Ground => Units.FirstOrDefault() is { } unit ? GameManager.game.data.board.Index(unit.GetCurrentPosition())?.sdata : null;

    protected override void BeforePlay()
    {
        if (Units.FirstOrDefault() is not { IsModelVisible: true } unit)
            return;
        DraggingUnit.UpdateCursorPos(unit);
        DraggingUnit.ActiveCursor = true;
    }

    protected override bool ShouldShow(UnitValue value)
    {
        var card = value.value.units!;
        return card.status is not (UNIT_STATUS.DECK or UNIT_STATUS.DESTROY)
            && (card.owner == BattleData.myActor || card.status != UNIT_STATUS.HAND);
    }
}
