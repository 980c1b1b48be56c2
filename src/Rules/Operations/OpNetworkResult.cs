namespace QaGameLib.BattleCore;

/// <summary>The opponent's connection is lost for good: this device's player wins.</summary>
public sealed class OpNetworkResult() : OpBase(OP_TYPE.NETWORK_RESULT)
{
    public override bool Excute() =>
        throw new QaGameException(ResultCode.NetworkWin, "network win", data.myActor.Reverse());
}
