namespace Morvesk;

/// <summary>The units of a side can act again, and the player may touch them.</summary>
sealed class CommandActRecover(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        foreach (var unit in Units)
            unit.Recover(Outcome.Of(unit));
        GameLock.ReleaseMask();
        return Task.CompletedTask;
    }
}
