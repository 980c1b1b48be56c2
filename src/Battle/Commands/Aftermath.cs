using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Brings the screen up to date once all records of an operation have been played: numbers, cells, zones, sides, states, and who can act.
/// Commands needn't do this.
/// </summary>
public sealed class Aftermath(Node node) : BattleComponent(node)
{
    const string Guard = "BodyGuard";

    public void PutRight(Outcome outcome)
    {
        if (!outcome.IsInBattle || GameManager.CheckFinishGame())
            return;
        BattleData.SetQaBattleData(outcome.TurnPlayer, outcome.Turn);
        var units = outcome.Cards.Select(card => GameManager.GetAllUnitParamID(card)).OfType<UnitParams>().ToArray();
        foreach (var unit in units)
            PutRight(unit, outcome.Of(unit));
        CanvasCardUI.ChangeParent(units);
    }

    void PutRight(UnitParams unit, QaUnitParam card)
    {
        unit.UpdateParam(card);
        if (unit.GetUnitStatus() != card.status)
            unit.SetUnitStatus(card.status);
        if (card.status == UNIT_STATUS.FIELD)
            Stand(unit, card);
        // Let a falling unit finish its fall.
        var isSeen = card.status == UNIT_STATUS.FIELD && !unit.IsHidden;
        if (unit.IsShown != isSeen && !unit.IsFalling)
            unit.ViewModel(isSeen);
    }

    void Stand(UnitParams unit, QaUnitParam card)
    {
        unit.previousPos = card.pos;
        UnitSpawnController.SetUnitPosition(unit, card.pos);
        UnitSpawnController.SetUnitFoward(unit, card.owner);
        unit.StateActive(card.states.Count > 0, new(new(card), unit));
        if (card.Keigo())
            unit.AddStateEffect(StateId.Keigo, Guard, false);
        unit.TintIfFinished();
    }
}
