namespace QaGameLib.BattleCore;

/// <summary>Shows the opponent which card a player has selected.</summary>
public sealed class OpUserSelecting : OpBase
{
    public int uid;
    public Actor user;

    public OpUserSelecting() : base(OP_TYPE.USER_SELECTING)
    {
    }

    public OpUserSelecting(int uid, Actor user) : this()
    {
        this.uid = uid;
        this.user = user;
    }

    public override bool Excute()
    {
        manager.AddTL(new(TL_Type.USER_SELECTING) { user = user, values = [new(data.FindCard(uid))] });
        return true;
    }
}
