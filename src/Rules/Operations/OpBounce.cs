namespace QaGameLib.BattleCore;

/// <summary>Keeps its number in the operations' wire form; it does nothing.</summary>
public sealed class OpBounce() : OpBase(OP_TYPE.BOUNCE)
{
    public override bool Excute() => false;
}
