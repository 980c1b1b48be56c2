namespace QaGameLib.BattleCore;

/// <summary>The occasions on which master data can end a state.</summary>
static class EndCode
{
    public const int LeavesField = -1;
    public const int HasAttacked = 3;
}
