namespace staticdata;

/// <summary>A cell, or an offset from one: x is the column, y the row.</summary>
public abstract class GridPoint
{
    public int x, y;
}
