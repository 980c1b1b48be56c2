namespace QaGameLib.BattleCore;

/// <summary>Answers the choice among cards that an ability has put on show.</summary>
public sealed class OpTargetSelect : OpBase
{
    public AbilityTargets? tgs = new();

    public OpTargetSelect() : base(OP_TYPE.SELECT_TARGET)
    {
    }

    public OpTargetSelect(AbilityTargets? targets) : this() => tgs = targets;

    public override bool Excute() =>
        tgs != null && IsFrom(data.turnPlayer) && data.openChoice?.Answer(tgs) == true;
}
