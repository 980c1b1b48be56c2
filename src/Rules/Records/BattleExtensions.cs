namespace QaGameLib.BattleCore;

public static class BattleExtensions
{
    public static Actor Reverse(this Actor side) => side == Actor.PLAYER ? Actor.ENEMY : Actor.PLAYER;

    /// <summary>The first of the units that stands on the cell.</summary>
    public static QaUnitParam? Unit(this QaUnitParam[] units, int x, int y)
    {
        foreach (var unit in units)
            if (unit.pos.x == x && unit.pos.y == y)
                return unit;
        return null;
    }

    /// <summary>The units standing strictly between two rows of <paramref name="from"/>'s column.</summary>
    public static IEnumerable<QaUnitParam> Units(this QaUnitParam[] units, Position from, Position to) =>
        Math.Abs(from.y - to.y) < 2 ? [] : units.Where(unit => unit.pos.IsInColumnBetween(from, to));

    /// <summary>Whether the cell lies in <paramref name="from"/>'s column, strictly between the two rows.</summary>
    internal static bool IsInColumnBetween(this Position cell, Position from, Position to) =>
        cell.x == from.x && cell.y > Math.Min(from.y, to.y) && cell.y < Math.Max(from.y, to.y);

    /// <summary>
    /// The cell at an <paramref name="offset"/> from this one, as the side sees it. The master data give all offsets as seen by
    /// <see cref="Actor.PLAYER"/>, who advances toward row 0.
    /// </summary>
    public static Position Shift(this Position from, Position offset, Actor side) =>
        side == Actor.PLAYER ? from + offset : from - offset;
}
