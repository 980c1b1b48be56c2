namespace Morvesk;

/// <summary>The formation's effects have records of their own.</summary>
sealed class CommandDoFormation(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand() => Task.CompletedTask;
}
