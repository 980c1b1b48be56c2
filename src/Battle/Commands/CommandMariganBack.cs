namespace Morvesk;

sealed class CommandMariganBack(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        InitializeDraw.MariganBack([.. Units], actor);
        return Task.CompletedTask;
    }
}
