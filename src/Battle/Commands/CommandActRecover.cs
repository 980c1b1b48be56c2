namespace Morvesk;

/// <summary>Lets a side's units act again, and unlocks the battle.</summary>
sealed class CommandActRecover(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        foreach (var unit in Units)
            unit.RestoreActions(SnapshotAfterOperation.GetCard(unit));
        GameLock.ReleaseMask();
        return Task.CompletedTask;
    }
}
