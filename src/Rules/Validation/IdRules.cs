namespace QaGameLib.BattleCore;

/// <summary>Records are found by their id, so no table may hold one twice.</summary>
static class IdRules
{
    public static void Check(ValidationContext data)
    {
        foreach (var table in typeof(DATAPOOL).GetFields().Where(field => field.Name.StartsWith("sd_")))
        {
            var rows = (IStaticData[])table.GetValue(data.SD)!;
            foreach (var repeated in rows.GroupBy(ValidationContext.GetId).Where(group => group.Count() > 1))
                data.Reject(repeated.First(), $"shares its ID with {string.Join(" and ", repeated.Skip(1).Select(Describe))}");
        }
        // References to these tables use 0 or 1 for "none".
        foreach (var ability in data.SD.sd_Ability)
            data.Expect(ability.ID >= 1, ability, "needs an ID of 1 or more: 0 means that no ability is chosen");
        foreach (var pattern in data.SD.sd_AbilityPos)
            data.Expect(pattern.ID != 0, pattern, "needs another ID: 0 means that there is no pattern");
        foreach (var filter in data.SD.sd_SoldierFilter)
            data.Expect(filter.ID >= 2, filter, "needs an ID of 2 or more: lower ones mean that there is no filter");
        foreach (var filter in data.SD.sd_StateFilter)
            data.Expect(filter.ID >= 2, filter, "needs an ID of 2 or more: lower ones mean that there is no filter");
    }

    static string Describe(IStaticData row) => ValidationContext.GetText(row) is { Length: > 0 } text ? $"\"{text}\"" : "another row";
}
