namespace Morvesk;

sealed class CommandMariganEnd(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        InitializeDraw.Finish();
        return Task.CompletedTask;
    }
}
