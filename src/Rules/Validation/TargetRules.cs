namespace QaGameLib.BattleCore;

/// <summary>Checks that each target rule has a known kind, and the pattern, filters and number that this kind uses.</summary>
static class TargetRules
{
    public static void Check(ValidationContext data)
    {
        foreach (var rule in data.SD.sd_AbilityTarget.Where(rule => rule.ID != -1))
        {
            data.Expect(TargetRule.IsKnown(rule.target), rule, $"has target {rule.target}, which would select every card in the battle");
            if (rule.posID != 0)
                data.ExpectRow(data.Master.Pattern(rule.posID), rule, "AbilityPos", rule.posID);
            data.Expect(rule.posID != 0 || !TargetRule.IsAroundUser(rule.target), rule, $"needs a pattern (posID) for its target {rule.target}");
            data.Expect(rule.opt_num >= 1 || !TargetRule.IsRandom(rule.target), rule, $"takes targets at random, but none of them (opt_num {rule.opt_num})");
            if (rule.stype > 0)
                data.ExpectRow(data.SD.sd_SoldierFilter.FirstOrDefault(row => row.ID == rule.stype), rule, "SoldierFilter", rule.stype);
            if (rule.state > 0)
                data.ExpectRow(data.SD.sd_StateFilter.FirstOrDefault(row => row.ID == rule.state), rule, "StateFilter", rule.state);
        }
    }
}
