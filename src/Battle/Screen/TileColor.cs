namespace Morvesk;

/// <summary>The meanings of a cell's colour.</summary>
public enum TileColor
{
    COLOR_NORMAL,
    COLOR_FRONT,
    COLOR_ATTACK,
    COLOR_PLAYER,
    COLOR_ENEMY,
    COLOR_FORMATION,
    COLOR_MOVE,
    COLOR_FORMATION_LEADER,
    COLOR_FORMATION_SUB,
    COLOR_TARGET,
}
