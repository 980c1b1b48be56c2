namespace QaGameLib.BattleCore;

/// <summary>Follows chains of records.</summary>
static class RecordChain
{
    public static Ability[] Of(ValidationContext data, Ability first) =>
        [.. QaAbilityEffects.FollowChain(first, row => row.ID, row => data.Master.Ability(row.next))];

    public static Formation[] Of(ValidationContext data, Formation first) =>
        [.. QaAbilityEffects.FollowChain(first, row => row.ID, row => data.Master.Formation(row.next))];

    public static Weather[] Of(ValidationContext data, Weather first) =>
        [.. QaAbilityEffects.FollowChain(first, row => row.ID, row => data.SD.sd_Weather.FirstOrDefault(next => next.ID == row.next))];

    public static bool AsksForTargets(ValidationContext data, Ability ability) =>
        Of(data, ability).Any(link => TargetRule.IsChosen(data.Master.Target(link.target_id)?.target ?? 0));

    /// <summary>The last record of a chain must name itself as the next one. Loops are errors.</summary>
    public static void CheckLastLinkNamesItself<T>(ValidationContext data, T[] chain, Func<T, int> id, Func<T, int> next) where T : IStaticData
    {
        var last = chain[^1];
        if (next(last) == id(last))
            return;
        if (chain.Any(link => id(link) == next(last)))
            data.Reject(chain[0], $"goes round in a circle: {id(last)} names {next(last)} as its next link");
        else
            data.Reject(last, $"names the next link {next(last)}, which does not exist; the last link of a chain names itself");
    }
}
