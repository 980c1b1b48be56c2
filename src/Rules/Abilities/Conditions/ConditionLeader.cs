namespace QaGameLib.BattleCore;

/// <summary>A leader's health or attack lies within bounds.</summary>
sealed class ConditionLeader(QaGameManager manager, Ability_awake condition, QaUnitParam user) : IConditionChecker(manager, condition, user)
{
    const int OtherLeader = 2, Attack = 2;

    public override bool IsSatisfy()
    {
        var leader = (Value(0) == OtherLeader ? other : own).leader;
        return IsWithin(Value(1) == Attack ? leader.ATK() : leader.HP(), 2, 3);
    }
}
