using System.Runtime.InteropServices;

namespace QaGameAI;

/// <summary>A candidate that is worth what its cell is worth to the card that acts.</summary>
public abstract class abstractTryBoardLocator(QaUnitParam datum, Position pos, Valuemap valuemap) : genOPer
{
    public QaUnitParam datum { get; } = datum;
    public Position pos { get; } = pos;
    public int weight { get; private set; }
    public bool disabled { get; protected set; }

    /// <summary>How the weight came about, if somebody put a list here before the candidate was weighted.</summary>
    public List<flagcode>? flags_encoded { get; set; }

    public abstract void calcurateWeight(cellmap board);

    public abstract OpBase getOPer();

    /// <summary>Whether any attribute speaks for or against the candidate, be it with the weight 0.</summary>
    protected bool isMarked { get; private set; }

    /// <summary>Whether the ground would hold the card, so that it could not act any more.</summary>
    protected bool IsHeldAt(Position cell) => datum.manager.data.board.Index(cell)?.Holds(datum) == true;

    protected bool Foresees => valuemap.Foresees;

    protected int Worth(cellattr attribute) => valuemap[attribute];

    protected bool Likes(cellattr attribute) => Worth(attribute) > 0;

    protected void postFlag(cellattr attribute) => postFlag(attribute, Worth(attribute));

    protected void postFlag(cellattr attribute, int value)
    {
        isMarked = true;
        weight += value;
        flags_encoded?.Add(new(attribute, value));
    }

    protected void postFlags(cellmap.cellspec cell)
    {
        foreach (var attribute in CollectionsMarshal.AsSpan(cell.flag))
            postFlag(attribute);
    }

    /// <summary>Whether the enemies together could fell the card where it will stand. Only who foresees knows.</summary>
    internal bool IsAtRisk { get; private set; }

    /// <summary>Whether it could strike the enemy leader from there next turn, or beat a soldier.</summary>
    protected bool HasPrey { get; private set; }

    /// <summary>Adds what could come of it that the card stands on the cell.</summary>
    protected void postProspects(Position cell)
    {
        if (!Foresees)
            return;
        foreach (var enemy in datum.manager.data.players[datum.owner.Reverse()].board)
        {
            if (!datum.Threatens(enemy, cell))
                continue;
            HasPrey = true;
            postFlag(enemy.role == UNIT_ROLE.LEADER ? cellattr.E_BOSS_NEXT : cellattr.E_OTHER_NEXT);
        }
        IsAtRisk = datum.DangerAt(cell) >= datum.HealthAt(cell);
        if (IsAtRisk)
            postFlag(cellattr.MY_RISK);
    }

    protected string Text(string action) => $"{(disabled ? "# " : "")}[{datum.sdata.ID}#{datum.uid} {action}, {weight} ]";
}

/// <summary>One part of a candidate's weight.</summary>
public readonly record struct flagcode(cellattr k, int v)
{
    public override string ToString() => $"[{k}:{v}]";
}
