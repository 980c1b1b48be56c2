namespace QaGameLib.BattleCore;

/// <summary>The kinds of condition, by their number in the master data.</summary>
static class Condition
{
    const int TriggerUnit = 3;

    /// <summary>The number of values for each kind. Kind 3 ignores any further ones.</summary>
    public static readonly IReadOnlyDictionary<int, int> ValueCounts = new Dictionary<int, int>
    {
        [1] = 4,
        [2] = 4,
        [TriggerUnit] = 1,
        [4] = 3,
        [5] = 1,
        [6] = 3,
        [7] = 3,
    };

    public static IConditionChecker? Of(Ability_awake? record, QaGameManager manager, QaUnitParam user)
    {
        if (record == null || !ValueCounts.TryGetValue(record.id, out var count))
            return null;
        if (record.value.Length < count || record.value.Length > count && record.id != TriggerUnit)
            throw new ArgumentOutOfRangeException(nameof(record), $"condition id {record.id} value count is {record.value.Length}");
        return record.id switch
        {
            1 => new ConditionSoldier(manager, record, user),
            2 => new ConditionLeader(manager, record, user),
            TriggerUnit => new ConditionTriggerUnit(manager, record, user),
            4 => new ConditionCount(manager, record, user),
            5 => new ConditionState(manager, record, user),
            6 => new ConditionUnit(manager, record, user),
            7 => new ConditionSameUnit(manager, record, user),
            _ => throw new NotSupportedException($"Condition {record.id} has no class yet."),
        };
    }
}
