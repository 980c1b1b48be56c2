namespace Morvesk;

/// <summary>A side gains points, or has some spent or locked.</summary>
sealed class CommandPP(Node node, bool isSpent) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        if (!IsByPuzzleOpponent)
            SoundManager.PlaySE(isSpent ? SE.PointsDown : SE.PointsUp);
        CanvasUI.UpdatePP(pp, param, actor, isSpent);
        return Task.CompletedTask;
    }
}
