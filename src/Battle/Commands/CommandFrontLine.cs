namespace Morvesk;

/// <summary>Shows how far a side has advanced.</summary>
sealed class CommandFrontLine(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (IsByPuzzleOpponent)
            return;
        SoundManager.PlaySE(SE.FrontLineMove);
        _ = Run(() => BattleField.FrontTile(actor, param));
        BattleData.departureLine[(int)actor] = param;
        await Seconds(0.5f);
    }
}
