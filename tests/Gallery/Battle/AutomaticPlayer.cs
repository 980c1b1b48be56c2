using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>Plays the player's side of a battle as the computer would.</summary>
public sealed class AutomaticPlayer(Node node) : BattleComponent(node)
{
    /// <summary>Whether it also exchanges the opening hand and ends its turns.</summary>
    public bool IsFullyAutomatic { get; set; } = true;

    protected override void OnUpdate()
    {
        var game = GameManager.game;
        if (BattleOperationCore.WaitOperation || !BattleCommandManager.IsEmpty || !BattleCommandManager.EndCommand() || game.data.isGameEnd)
            return;
        if (InitializeDraw.CanAccept && IsFullyAutomatic)
            ExchangeHand(game);
        else if (InitializeDraw.CheckFinish() && game.data.turnPlayer == game.data.myActor)
            MakeMove(game);
    }

    void ExchangeHand(QaGameManager game)
    {
        if (new NewAI(game, game.data.myActor).DoOperation() is not OpMarigan exchange)
            return;
        foreach (var uid in exchange.uids)
            InitializeDraw.OnPointerDown(GameManager.GetAllUnitParamID(uid)!);
        InitializeDraw.Accept();
    }

    void MakeMove(QaGameManager game)
    {
        var operation = new NewAI(game, game.data.myActor).DoOperation();
        if (operation is null or OpTurnEnd)
        {
            if (IsFullyAutomatic)
                GameManager.EndMyTurn();
            return;
        }
        BattleOperationCore.OperationCore(operation);
        if (BattleCommandManager.IsEmpty && !BattleOperationCore.WaitOperation && IsFullyAutomatic)
            GameManager.EndMyTurn(); // the engine has refused it
    }
}
