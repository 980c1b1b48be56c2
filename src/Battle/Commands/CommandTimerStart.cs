namespace Morvesk;

/// <summary>From here on the player's time runs, where it is limited.</summary>
sealed class CommandTimerStart(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        if (BattleSettings.vsmode == BattleSettings.VS_MODE.PLAYER && !GameManager.IsTutorial()
            || BattleSettings.battle_type is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI)
            GameManager.TurnStart(actor);
        return Task.CompletedTask;
    }
}
