namespace QaGameLib.BattleCore;

/// <summary>Does nothing. It only reserves its number among the kinds of operation.</summary>
public sealed class OpBounce() : OpBase(OP_TYPE.BOUNCE)
{
    public override bool Excute() => false;
}
