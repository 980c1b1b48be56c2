namespace QaGameLib.BattleCore;

/// <summary>Checks that each condition has a known kind and the right number of values.</summary>
static class ConditionRules
{
    const int TriggerUnit = 3;

    public static void Check(ValidationContext data, Ability ability, Ability_awake awake)
    {
        if (!Condition.ValueCounts.TryGetValue(awake.id, out var count))
        {
            data.Reject(ability, $"has a condition of kind {awake.id}, which does not exist");
            return;
        }
        if (awake.value.Length != count)
        {
            data.Reject(ability, $"has a condition of kind {awake.id} with {awake.value.Length} values; it needs {count}");
            return;
        }
        switch (awake.id)
        {
            case 1 when awake.value[1] >= 2:
                ExpectSoldierFilter(awake.value[1]);
                break;
            case TriggerUnit:
                ExpectSoldierFilter(awake.value[0]);
                data.Expect((TriggerType)ability.trigger is TriggerType.CAME_ON_OTHER or TriggerType.CAME_ON_ENEMY, ability,
                    "has a condition on the unit that sets it off, but its trigger has no such unit");
                break;
            case 5:
                data.ExpectRow(data.SD.sd_StateFilter.FirstOrDefault(row => row.ID == awake.value[0]), ability, "StateFilter", awake.value[0]);
                break;
            case 6:
                data.ExpectRow(data.Master.Card(awake.value[0]), ability, "Card", awake.value[0]);
                ExpectZone();
                break;
            case 7:
                data.Expect(data.SD.sd_Card.Any(card => card.same_unit == awake.value[0]), ability,
                    $"has a condition on group {awake.value[0]}, to which no card belongs");
                ExpectZone();
                break;
        }

        void ExpectSoldierFilter(int id) =>
            data.ExpectRow(data.SD.sd_SoldierFilter.FirstOrDefault(row => row.ID == id), ability, "SoldierFilter", id);

        void ExpectZone() =>
            data.Expect(awake.value[1] is >= 1 and <= 4, ability, $"has a condition on zone {awake.value[1]}; it must be 1 to 4");
    }
}
