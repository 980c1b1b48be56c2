namespace QaGameLib.BattleCore;

public sealed class OpTurnEnd : OpBase
{
    public OpTurnEnd() : base(OP_TYPE.TURN_END)
    {
    }

    public OpTurnEnd(string pid) : this() => this.pid = pid;

    public override bool Excute()
    {
        var player = data.currentPlayer;
        if (player.uid != pid || manager.IsMarigan)
            return false;
        // If a choice among cards is still open, the cards go to the hand, as when its time runs out.
        data.openChoice?.KeepAll();
        data.currentTurn++;
        manager.AddTL(new(TL_Type.TURN_END) { user = player.actor, what = player.turn });
        // Stored before the turn ends, so that a unit that changes sides meanwhile is still handled only once.
        var opponents = data.otherPlayer.board;
        player.TurnEnd();
        data.otherPlayer.EnemyTurnEnd(opponents);
        data.board.TurnEnd();
        manager.UpdateTurnArchive();
        if (player.actor == Actor.ENEMY && player.turn >= data.maxTurn)
            throw new QaGameException(ResultCode.TurnLimit, "turn limit", GetTurnLimitLoser());
        data.turnPlayer = data.turnPlayer.Reverse();
        manager.TurnStart();
        return true;
    }

    public override string ToString() => this.ToStringReflection();

    // With equal health, the side that began loses.
    Actor GetTurnLimitLoser() =>
        data.players[Actor.PLAYER].leader.HP() > data.players[Actor.ENEMY].leader.HP() ? Actor.ENEMY : Actor.PLAYER;
}
