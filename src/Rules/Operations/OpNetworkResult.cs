namespace QaGameLib.BattleCore;

/// <summary>Ends the battle when the opponent's connection is lost for good. The sender wins; without a sender, this device's player.</summary>
public sealed class OpNetworkResult() : OpBase(OP_TYPE.NETWORK_RESULT)
{
    public override bool Excute()
    {
        if (data.isGameEnd)
            return false;
        var winner = data.players.FirstOrDefault(player => player.uid == pid)?.actor ?? data.myActor;
        throw new QaGameException(ResultCode.NetworkWin, "network win", winner.Reverse());
    }
}
