namespace QaGameLib.BattleCore;

/// <summary>A condition for an ability to fire. Checking it never changes the battle.</summary>
public abstract class IConditionChecker(QaGameManager manager, Ability_awake condition, QaUnitParam user)
{
    protected readonly QaGameManager manager = manager;
    protected readonly QaUnitParam user = user;

    public Ability_awake condition { get; } = condition;

    /// <summary>The unit that triggered the ability, if any.</summary>
    protected QaUnitParam? triggerUnit { get; private set; }

    protected ManageData data => manager.data;
    protected QaPlayer own => data.players[user.owner];
    protected QaPlayer other => data.players[user.owner.Reverse()];

    public void SetTriggerUnit(QaUnitParam? unit) => triggerUnit = unit;

    public abstract bool IsSatisfy();

    protected int Value(int index) => condition.value[index];

    /// <summary>Whether the number lies between two of the condition's values, inclusive.</summary>
    protected bool IsWithin(int number, int minIndex, int maxIndex) => Value(minIndex) <= number && number <= Value(maxIndex);
}
