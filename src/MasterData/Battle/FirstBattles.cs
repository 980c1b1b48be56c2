namespace Morvesk;

/// <summary>New players should win, so the computer plays its easy decks gently until a few of them are beaten.</summary>
public static class FirstBattles
{
    /// <summary>AIPattern id of the gentle computer.</summary>
    public const int GentlePlayStyleId = 8;

    /// <summary>Opponents to beat before the computer stops holding back.</summary>
    public const int GentleWins = 3;
}
