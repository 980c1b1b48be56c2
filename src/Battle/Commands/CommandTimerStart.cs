namespace Morvesk;

/// <summary>Starts the player's timer, if turns are timed.</summary>
sealed class CommandTimerStart(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        if (IsMine && !BattleData.isTurnEnd)
            return Task.CompletedTask; // a quick player has already ended the turn
        if (BattleSettings.vsmode == BattleSettings.VS_MODE.PLAYER && !GameManager.IsTutorial()
            || BattleSettings.battle_type is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI)
            GameManager.TurnStart(actor);
        return Task.CompletedTask;
    }
}
