using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Brings the screen up to date once all records of an operation have been played: numbers, cells, zones, sides, states, and who can act.
/// Commands needn't do this.
/// </summary>
public sealed class ScreenSync(Node node) : BattleComponent(node)
{
    const string Guard = "BodyGuard";

    public void Apply(BattleSnapshot snapshot)
    {
        if (!snapshot.HasBattleBegun || GameManager.CheckFinishGame())
            return;
        BattleData.SetQaBattleData(snapshot.TurnPlayer, snapshot.Turn);
        var units = snapshot.Cards.Select(card => GameManager.GetAllUnitParamID(card)).OfType<UnitParams>().ToArray();
        foreach (var unit in units)
            UpdateUnit(unit, snapshot.GetCard(unit));
        CanvasCardUI.ChangeParent(units);
    }

    void UpdateUnit(UnitParams unit, QaUnitParam card)
    {
        unit.UpdateParam(card);
        if (unit.GetUnitStatus() != card.status)
            unit.SetUnitStatus(card.status);
        if (card.status == UNIT_STATUS.FIELD)
            UpdateFigure(unit, card);
        // Let a falling unit finish its fall.
        var isVisible = card.status == UNIT_STATUS.FIELD && !unit.IsHiddenEnemy;
        if (unit.IsModelVisible != isVisible && !unit.IsDying)
            unit.ViewModel(isVisible);
    }

    void UpdateFigure(UnitParams unit, QaUnitParam card)
    {
        unit.previousPos = card.pos;
        UnitSpawnController.SetUnitPosition(unit, card.pos);
        UnitSpawnController.SetUnitFoward(unit, card.owner);
        unit.StateActive(card.states.Count > 0, new(new(card), unit));
        if (card.Keigo())
            unit.AddStateEffect(StateId.Keigo, Guard, false);
        unit.UpdateTint();
    }
}
