using QaGameLib.BattleCore;

namespace Morvesk;

// The cursor under the finger, and the forecast for letting go there.
sealed partial class BattleField
{
    /// <summary>Shows what would happen on the cell under the finger.</summary>
    public void UpdateCursorPosition(Position cell, UnitParams? selected)
    {
        DamageView.ReleaseDamage();
        CanvasForecastUI.SetActive(false);
        HighlightGuard(null);
        if (!CheckMove(cell))
        {
            DraggingUnit.ActiveCursor = false;
            return;
        }
        DraggingUnit.ActiveCursor = true;
        DraggingUnit.UpdateCursorPos(cell);
        var act = CheckRange(cell);
        var target = selected?.qaUnit.status == UNIT_STATUS.FIELD ? GameManager.GetAllUnitParamID(selected.qaUnit.FindOpponent(act)) : null;
        DraggingUnit.CursorColor(target is null);
        if (target is { IsHiddenEnemy: false })
            ShowForecast(selected!, target, act);
        SoundManager.PlaySE(SE.Touch);
    }

    public void ReleaseCursor()
    {
        DraggingUnit.ActiveCursor = false;
        DamageView.ReleaseDamage();
        CanvasForecastUI.SetActive(false);
        HighlightGuard(null);
    }

    /// <summary>Shows the guard that would step in front of its leader, if any.</summary>
    void HighlightGuard(QaUnitParam? guard)
    {
        foreach (var unit in GameManager.GetEnemyParams().unitparams.Where(unit => unit.IsOnBoard))
            unit.GetView().Status.ActiveStateEffect(StateId.Keigo, unit.qaUnit == guard);
    }

    void ShowForecast(UnitParams acting, UnitParams target, QaUnitRange act)
    {
        var forecast = acting.qaUnit.GetPredictionData(target.qaUnit, act);
        View(0, forecast.PlayerDamage, forecast.PlayerUnit, target, forecast.IsPlayerUnitDead);
        View(1, forecast.EnemyDamage, forecast.EnemyUnit, acting, forecast.IsEnemyUnitDead);
        UnitStatus.InitializeView(false);
        SoundManager.PlaySE(SE.TurnPage);
        // Both panels share one place, and the player has asked for the forecast.
        AbilityStatus.AbilityBGFade();
        CanvasForecastUI.SetActive(true);
        CanvasForecastUI.SetUnitparams(acting, target, forecast);
        HighlightGuard(forecast.EnemyUnit == target.qaUnit ? null : forecast.EnemyUnit);

        void View(int label, int damage, QaUnitParam unit, UnitParams opponent, bool isFatal)
        {
            if (damage >= 0 && GameManager.GetAllUnitParamID(unit) is { } shown)
                DamageView.ViewDamage(label, damage, shown, opponent, isFatal, isGoalBehind: target.qaUnit.pos != act.Pos);
        }
    }
}
