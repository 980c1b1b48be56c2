namespace QaGameLib.BattleCore;

public sealed class OpRetire : OpBase
{
    public Actor user; // the side that gives up
    public int ch; // 1 = the server found it cheating

    public OpRetire() : base(OP_TYPE.RETIRE)
    {
    }

    public OpRetire(Actor user, int ch) : this()
    {
        this.user = user;
        this.ch = ch;
    }

    public override bool Excute()
    {
        if (data.isGameEnd || user is not (Actor.PLAYER or Actor.ENEMY) || !IsSenderAllowedFor(user))
            return false;
        manager.AddTL(new(TL_Type.RETIRE) { user = user });
        throw ch == 1
            ? new QaGameException(ResultCode.Cheat, $"cheat player:{user}", user)
            : new QaGameException(ResultCode.Retire, $"retire player:{user}", user);
    }
}
