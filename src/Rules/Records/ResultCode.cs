namespace QaGameLib.BattleCore;

/// <summary>The ways in which a battle can end. The code is sent to the server with the result.</summary>
public static class ResultCode
{
    public const int DeckEmpty = 10001;
    public const int Retire = 10002;
    public const int LeaderDead = 10003;
    public const int TurnLimit = 10004;
    public const int NetworkWin = 10005;
    public const int Cheat = 10006;
}
