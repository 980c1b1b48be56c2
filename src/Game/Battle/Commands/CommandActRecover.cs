namespace Morvesk;

/// <summary>The units of a side can act again, and the player may touch them.</summary>
sealed class CommandActRecover(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        GameLock.ReleaseMask();
        return Task.CompletedTask;
    }
}
