using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>The cells on which the members of a formation stand, seen at a slant: far ones are smaller and higher.</summary>
sealed class FormationCells
{
    const float Column = 218, Row = 176, Nearest = -404, Shrinking = 0.1f;

    /// <summary>So far to the side each row is seen, so that nobody hides who stands behind him.</summary>
    const float Slant = 54;

    readonly Vector2[] cells;
    readonly Vector2 middle;
    readonly float rows;

    /// <param name="cutscene">By which a formation names its scene.</param>
    public FormationCells(DATAPOOL data, string cutscene)
    {
        var formation = Array.Find(data.sd_Formation, row => row.cutscene == cutscene);
        Count = Math.Min(formation?.fpos_c.Length ?? 0, MostMembers);
        var shape = Array.Find(data.sd_FormationPos, row => row.fposID == formation?.fposID);
        cells = [.. (shape?.pos ?? []).Take(Count).Select(static cell => new Vector2(cell.x, cell.y))];
        if (cells.Length == 0)
            return;
        middle = new((cells.Min(static cell => cell.X) + cells.Max(static cell => cell.X)) / 2, cells.Max(static cell => cell.Y));
        rows = middle.Y - cells.Min(static cell => cell.Y);
    }

    public const int MostMembers = 4;

    /// <summary>How many stand in it.</summary>
    public int Count { get; }

    /// <summary>1 for the nearest row.</summary>
    public float SizeOf(int member) => 1 - Shrinking * Depth(member);

    /// <summary>The middle of the cell, from the middle of the canvas.</summary>
    public Vector2 PlaceOf(int member) => member < cells.Length
        ? new((cells[member].X - middle.X) * Column * SizeOf(member) + (Depth(member) - rows / 2) * Slant, Nearest + Depth(member) * Row)
        : new(0, Nearest);

    float Depth(int member) => member < cells.Length ? middle.Y - cells[member].Y : 0;
}
