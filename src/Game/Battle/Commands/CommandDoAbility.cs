using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>One effect of an ability.</summary>
sealed class CommandDoAbility(Node node) : EffectCommand(node)
{
    protected override (string, string)? Timeline =>
        Array.Find(SD.sd_AbilityEffect, row => row.ID == param) is { } effect ? (effect.AssetBundleDirector(), effect.Asset()) : null;

    protected override void BeforePlay()
    {
        if (Units.FirstOrDefault() is not { IsSpell: false, IsHidden: false } unit || unit.GetUnitStatus() != UNIT_STATUS.FIELD)
            return;
        DraggingUnit.UpdateCursorPos(unit);
        DraggingUnit.ActiveCursor = true;
    }

    protected override bool IsShown(UnitValue value)
    {
        var card = value.value.units!;
        return card.status is not (UNIT_STATUS.DECK or UNIT_STATUS.DESTROY)
            && (card.owner == BattleData.myActor || card.status != UNIT_STATUS.HAND);
    }
}
