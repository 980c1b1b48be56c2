using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Deals an opening hand, or replaces exchanged cards. When both sides have accepted, the first turn begins.</summary>
sealed class CommandMariganDraw(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (BattleSettings.battle_type == BattleKind.PUZZLE)
        {
            await DealPuzzleHand();
            return;
        }
        await InitializeDraw.draw1st(unitValue.Count, actor);
        InitializeDraw.MariganDraw([.. Units], actor);
        if (InitializeDraw.PlayerAccept())
            await InitializeDraw.UpdatePlayerCard();
        if (!InitializeDraw.CheckAccept())
            return;
        await InitializeDraw.UpdateCard(actor);
        BattleOperationCore.OperationCore(new OpTurnStart());
    }

    /// <summary>Puzzles have no exchange. The player's hand comes first; after the opponent's, the player's turn begins.</summary>
    async Task DealPuzzleHand()
    {
        if (IsMine)
        {
            await InitializeDraw.AddToHand([.. Units]);
            return;
        }
        _ = Run(() => InitializeDraw.ShowBattleControls(BattleData.myActor)); // the turn begins meanwhile
        BattleOperationCore.OperationCore(new OpTurnStart());
    }
}
