namespace Morvesk;

/// <summary>The kinds of missions, by mission_type. The first four have a tab of their own.</summary>
public enum MissionKind
{
    Daily = 1,
    Achievement = 2,
    TotalBattlePoints = 3,

    /// <summary>For battle points earned within a month.</summary>
    MonthlyBattlePoints = 4,

    Story = 5,
    Special = 6,
}
