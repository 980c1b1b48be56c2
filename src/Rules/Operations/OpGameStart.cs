namespace QaGameLib.BattleCore;

public sealed class OpGameStart() : OpBase(OP_TYPE.GAME_START)
{
    public override bool Excute()
    {
        if (data.isGameStart)
            return false;
        data.isGameStart = true;
        manager.AddTL(new(TL_Type.GAME_START));
        data.weather.Excute(data.players[Actor.PLAYER].leader, TriggerType.GAME_START);
        return true;
    }
}
