namespace Morvesk;

/// <summary>An ability lets the player choose among cards.</summary>
sealed class CommandSelectCard(Node node) : BattleCommandBase(node)
{
    const int AnyNumber = 100;

    public override Task LogCoroutineCommand()
    {
        // If the player has ended the turn meanwhile, all cards have been kept.
        if (!IsMine || !BattleData.isTurnEnd)
            return Task.CompletedTask;
        BattleData.openMenu = true;
        TargetUI.OpenTargetUI([.. Units], AnyNumber, param, SelectType.Card);
        return Task.CompletedTask;
    }
}
