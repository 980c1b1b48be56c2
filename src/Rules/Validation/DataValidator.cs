namespace QaGameLib.BattleCore;

/// <summary>
/// Finds the mistakes in master data before a battle meets them. The engine relies on it: what is caught here needs no
/// guard there.
/// </summary>
public static class DataValidator
{
    static readonly Action<Examination>[] Rules =
    [
        IdRules.Check,
        RequiredRows.Check,
        CardRules.Check,
        LeaderRules.Check,
        SoldierRules.Check,
        AbilityRules.Check,
        FormationRules.Check,
        WeatherRules.Check,
        TargetRules.Check,
        EffectRules.Check,
        StateRules.Check,
        BoardRules.Check,
        TurnRules.Check,
        DeckRules.Check,
        ComputerRules.Check,
        ItemRules.Check,
        MissionRules.Check,
        VoiceRules.Check,
        LessonRules.Check,
    ];

    /// <summary>Each mistake as a sentence that names the table and the id.</summary>
    public static IReadOnlyList<string> Check(DATAPOOL pool)
    {
        var examination = new Examination(pool);
        foreach (var rule in Rules)
            rule(examination);
        return examination.Mistakes;
    }
}
