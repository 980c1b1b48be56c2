namespace QaGameLib.BattleCore;

/// <summary>The kinds of operation. Their numbers are sent to the other player and the server.</summary>
public enum OP_TYPE
{
    GAME_START = 1,
    MARIGAN = 2,
    USE_CARD = 3,
    MOVE = 4,
    TURN_START = 5,
    TURN_END = 6,
    FORMATION = 7,
    SELECT_TARGET = 8,
    BOUNCE = 9,
    INDIRECT_ATTACK = 10,
    USER_SELECTING = 11,
    OPENING_END = 12,
    MARIGAN_READY = 13,
    RETIRE = 99,
    NETWORK_RESULT = 100,
    GAME_WIN = 101,
}
