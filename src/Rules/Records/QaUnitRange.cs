namespace QaGameLib.BattleCore;

public enum RANGE_STATUS : byte
{
    ENABLE = 0,
    DISABLE = 1,
}

public enum RANGE_TYPE : byte
{
    NONE = 0,
    MOVE = 1,
    ATTACK = 2,
    INDIRECT = 3,
    INDIRECT_ATTACK = 4,
    MOVE_INDIRECT = 5,
    MOVE_INDIRECT_ATTACK = 6,
}

public enum RANGE_VIEW : byte
{
    NORMAL = 0,

    /// <summary>Not available while a taunting enemy is in reach.</summary>
    LOCK = 1,
    TAUNT = 2,
}

/// <summary>One cell in a unit's reach, and the possible action there.</summary>
public struct QaUnitRange
{
    public RANGE_STATUS status;
    public RANGE_TYPE type;
    public RANGE_VIEW view;
    public sbyte x;
    public sbyte y;

    /// <summary>The cell that the unit moves to before it shoots.</summary>
    public sbyte mx;
    public sbyte my;

    public readonly Position Pos => new(x, y);
    public readonly Position MovePos => new(mx, my);

    public void Reset()
    {
        status = RANGE_STATUS.DISABLE;
        type = RANGE_TYPE.NONE;
        view = RANGE_VIEW.NORMAL;
        x = y = mx = my = -128;
    }

    public void Set(int targetX, int targetY, RANGE_TYPE kind)
    {
        x = (sbyte)targetX;
        y = (sbyte)targetY;
        type = kind;
        status = RANGE_STATUS.ENABLE;
    }

    public void Set(int targetX, int targetY, int moveX, int moveY, RANGE_TYPE kind)
    {
        Set(targetX, targetY, kind);
        mx = (sbyte)moveX;
        my = (sbyte)moveY;
    }

    public override readonly string ToString() =>
        $"[x={x},y={y},status={status},type={type},view={view},mx={mx},my={my}]";
}
