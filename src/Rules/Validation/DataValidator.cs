namespace QaGameLib.BattleCore;

/// <summary>Finds errors in the master data before a battle runs into them. The engine relies on this, and doesn't check again what is checked here.</summary>
public static class DataValidator
{
    static readonly Action<ValidationContext>[] Rules =
    [
        IdRules.Check,
        RequiredRows.Check,
        CardRules.Check,
        LeaderRules.Check,
        SoldierTypeRules.Check,
        AbilityRules.Check,
        FormationRules.Check,
        WeatherRules.Check,
        TargetRules.Check,
        EffectRules.Check,
        StateRules.Check,
        BoardRules.Check,
        TurnRules.Check,
        PrebuiltDeckRules.Check,
        ComputerRules.Check,
        ItemRules.Check,
        MissionRules.Check,
        LeaderLineRules.Check,
        LessonRules.Check,
    ];

    /// <summary>Returns each error as a sentence with the table and the id.</summary>
    public static IReadOnlyList<string> Check(DATAPOOL pool)
    {
        var context = new ValidationContext(pool);
        foreach (var rule in Rules)
            rule(context);
        return context.Errors;
    }
}
