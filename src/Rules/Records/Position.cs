namespace QaGameLib.BattleCore;

/// <summary>A cell of the board: <c>x</c> is the column, <c>y</c> the row.</summary>
public struct Position(int x, int y) : IEquatable<Position>
{
    /// <summary>Stands for "no cell".</summary>
    public static readonly Position Default = new(-128, -128);

    public int x = x;
    public int y = y;

    public void Set(int newX, int newY)
    {
        x = newX;
        y = newY;
    }

    public readonly bool SameValue(int otherX, int otherY) => x == otherX && y == otherY;

    /// <summary>The same cell seen from the other end of a board of this size.</summary>
    public readonly Position Reverse(int width, int height) => new(width - x - 1, height - y - 1);

    public static bool operator ==(Position a, Position b) => a.x == b.x && a.y == b.y;
    public static bool operator !=(Position a, Position b) => !(a == b);
    public static Position operator +(Position a, Position b) => new(a.x + b.x, a.y + b.y);
    public static Position operator -(Position a, Position b) => new(a.x - b.x, a.y - b.y);

    public readonly bool Equals(Position other) => this == other;
    public override readonly bool Equals(object? other) => other is Position position && this == position;
    public override readonly int GetHashCode() => x ^ y;
    public override readonly string ToString() => this.ToStringReflection();
}
