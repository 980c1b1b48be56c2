using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A side plays cards.</summary>
sealed class CommandCardUse(Node node) : BattleCommandBase(node)
{
    const int Epic = 4;

    public override async Task LogCoroutineCommand()
    {
        // On their own turn, players may already have selected the next card.
        if (!IsMine)
            GameManager.SetSelectedUnit(null, false);
        await LoadStateIcons();
        foreach (var value in unitValue)
        {
            if (value is { unit: { } unit, value.units: { } card })
                await Play(unit, card, value);
        }
    }

    async Task Play(UnitParams unit, QaUnitParam card, UnitValue value)
    {
        unit.UpdateParam(card);
        SoundManager.PlaySE(SE.CardMove);
        if (unit.IsSpell)
            SoundManager.PlaySE(card.sdata.voice);
        else if (unit.model is { } model)
        {
            if (!unit.IsHiddenEnemy)
                SoundManager.PlaySE(card.sdata.rarity >= Epic ? model.summon_se_epic : model.summon_se);
            await EffectsManager.LoadEffect(model);
        }
        var showsCursor = card.owner == BattleData.enemyActor && !unit.IsSpell && !unit.IsHiddenEnemy;
        if (showsCursor)
        {
            DraggingUnit.ActiveCursor = true;
            await DraggingUnit.MoveCursorPos(value.value.move ?? unit.GetCurrentPosition());
        }
        if (!unit.IsHiddenEnemy)
            EmotionManager.CPUEmotion(actor, "Use_1", card.sdata.name, 0);
        await UnitActionPlayer.UnitSummon(unit, value.value.move ?? default, actor);
        if (showsCursor)
            DraggingUnit.ActiveCursor = false;
    }
}
