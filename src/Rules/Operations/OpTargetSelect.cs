namespace QaGameLib.BattleCore;

/// <summary>Answers an ability that lets the player choose among cards.</summary>
public sealed class OpTargetSelect : OpBase
{
    public AbilityTargets? tgs = new();

    public OpTargetSelect() : base(OP_TYPE.SELECT_TARGET)
    {
    }

    public OpTargetSelect(AbilityTargets? targets) : this() => tgs = targets;

    public override bool Excute() =>
        tgs != null && IsSenderAllowedFor(data.turnPlayer) && data.openChoice?.Answer(tgs) == true;
}
