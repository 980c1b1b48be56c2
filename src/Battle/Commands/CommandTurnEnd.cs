namespace Morvesk;

/// <summary>Clears panels and markers, and reports the turn to the server.</summary>
sealed class CommandTurnEnd(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        if (GameManager.game.IsTurnEndReuqest && TutorialManager.CheckFinish())
            _ = Run(Report);
        UnitStatus.Reset();
        PPBonus.ReleaseView();
        DraggingUnit.Release();
        if (GameManager.IsTutorial())
            CanvasEndButton.ActiveRayTurnEndButton(false);
        UnitStatus.InitializeView(false);
        GameManager.TurnEndChangeColor();
        if (IsMine)
            GameManager.SetSelectedUnit(null, false);
        CanvasEndButton.ViewTurnEnd(false, actor);
        CanvasCardUI.ResetCardScale(BattleData.enemyActor);
        CanvasCardUI.ResetHandScale();
        CanvasUI.TurnEndRotation(false);
        GameManager.ResetCursor(actor);
        return Task.CompletedTask;
    }

    async Task Report()
    {
        await BattleServer.TurnEndLog(GameManager.game);
        if (DATA.cheat_detected == 1)
            GameManager.DisqualifyPlayer();
    }
}
