using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>Plays the player's side of a battle as the computer would.</summary>
public sealed class AutomaticPlayer(Node node) : BattleComponent(node)
{
    /// <summary>Whether it also exchanges the opening hand and ends its turns.</summary>
    public bool DoesEverything { get; set; } = true;

    protected override void OnUpdate()
    {
        var game = GameManager.game;
        if (BattleOperationCore.WaitOperation || !BattleCommandManager.IsEmpty || !BattleCommandManager.EndCommand() || game.data.isGameEnd)
            return;
        if (InitializeDraw.MayAccept && DoesEverything)
            Exchange(game);
        else if (InitializeDraw.CheckFinish() && game.data.turnPlayer == game.data.myActor)
            Move(game);
    }

    void Exchange(QaGameManager game)
    {
        if (new NewAI(game, game.data.myActor).DoOperation() is not OpMarigan exchange)
            return;
        foreach (var uid in exchange.uids)
            InitializeDraw.OnPointerDown(GameManager.GetAllUnitParamID(uid)!);
        InitializeDraw.Accept();
    }

    void Move(QaGameManager game)
    {
        var operation = new NewAI(game, game.data.myActor).DoOperation();
        if (operation is null or OpTurnEnd)
        {
            if (DoesEverything)
                GameManager.EndTurn();
            return;
        }
        BattleOperationCore.OperationCore(operation);
        if (BattleCommandManager.IsEmpty && !BattleOperationCore.WaitOperation && DoesEverything)
            GameManager.EndTurn(); // the engine has refused it
    }
}
