namespace QaGameLib.BattleCore;

/// <summary>The events on which the master data can end a state.</summary>
static class EndCode
{
    public const int LeftBoard = -1;
    public const int Attacked = 3;
}
