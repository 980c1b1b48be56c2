using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A player has seen the opening show. When both have, the first cards are dealt.</summary>
sealed class CommandOpeningEnd(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        GameManager.EndOpening(uid);
        var isReady = GameManager.CheckMariganEnabled();
        if (isReady)
            BattleOperationCore.OperationCore(new OpMariganReady(""));
        WaitMariganView.UpdateWaitMarigan(!isReady);
        return Task.CompletedTask;
    }
}
