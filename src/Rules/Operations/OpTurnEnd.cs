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
        // Cards that are still on show go to the hand, as when the time for the choice runs out.
        data.openChoice?.TakeAll();
        data.currentTurn++;
        manager.AddTL(new(TL_Type.TURN_END) { user = player.actor, what = player.turn });
        // Noted first: whoever changes sides on the way still goes through the turn end once.
        var opponents = data.otherPlayer.board;
        player.TurnEnd();
        data.otherPlayer.EnemyTurnEnd(opponents);
        data.board.TurnEnd();
        manager.ArchiveTurn();
        if (player.actor == Actor.ENEMY && player.turn >= data.maxTurn)
            throw new QaGameException(ResultCode.TurnLimit, "turn limit", LoserAtLimit());
        data.turnPlayer = data.turnPlayer.Reverse();
        manager.TurnStart();
        return true;
    }

    public override string ToString() => this.ToStringReflection();

    // The side that began must be ahead to win.
    Actor LoserAtLimit() =>
        data.players[Actor.PLAYER].leader.HP() > data.players[Actor.ENEMY].leader.HP() ? Actor.ENEMY : Actor.PLAYER;
}
