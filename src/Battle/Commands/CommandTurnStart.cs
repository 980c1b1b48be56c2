namespace Morvesk;

sealed class CommandTurnStart(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        GameLock.SetMask();
        BattleData.SetQaBattleData(actor, param);
        if (IsByPuzzleOpponent)
            return;
        if (!IsMine)
            GameUI.SetHandDimmed(true);
        BattleData.isTurnEnd = true;
        CanvasEndButton.ViewTurnEnd(true, actor);
        // Players who open a puzzle know that it is their turn.
        if (BattleSettings.battle_type != BattleKind.PUZZLE)
            await UnitActionPlayer.PlayTurnChange(actor, param, sid);
        CanvasCardUI.TurnChange(actor);
        if (IsMine)
        {
            CanvasUI.TurnEndRotation(true);
            return;
        }
        var isFirst = param <= 1;
        EmotionManager.CPUEmotion(actor, isFirst ? "Chara_1" : "Emo_1", "", isFirst ? VoiceLine.BattleStart : VoiceLine.SummonOrTurnStart);
    }
}
