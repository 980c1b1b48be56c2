namespace QaGameLib.BattleCore;

/// <summary>A player has finished watching the opening.</summary>
public sealed class OpOpeningEnd : OpBase
{
    public OpOpeningEnd() : base(OP_TYPE.OPENING_END)
    {
    }

    public OpOpeningEnd(string pid) : this() => this.pid = pid;

    public override bool Excute()
    {
        manager.AddTL(new(TL_Type.OPENING_END) { uid = pid });
        return true;
    }
}
