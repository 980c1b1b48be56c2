using System.Runtime.InteropServices;

namespace QaGameAI;

/// <summary>A candidate that weighs as much as its cell is worth to the acting card.</summary>
public abstract class abstractTryBoardLocator(QaUnitParam datum, Position pos, Valuemap valuemap) : genOPer
{
    public QaUnitParam datum { get; } = datum;
    public Position pos { get; } = pos;
    public int weight { get; private set; }
    public bool disabled { get; protected set; }

    /// <summary>What the weight is made of. Filled only if a list was set before the weighing.</summary>
    public List<flagcode>? flags_encoded { get; set; }

    public abstract void calcurateWeight(cellmap board);

    public abstract OpBase getOPer();

    /// <summary>Whether any attribute applies to the candidate, even one with a weight of 0.</summary>
    protected bool hasFlags { get; private set; }

    protected bool GroundPreventsActionAt(Position cell) => datum.manager.data.board.Index(cell)?.PreventsAction(datum) == true;

    protected bool HasForesight => valuemap.HasForesight;

    protected int GetWeight(cellattr attribute) => valuemap[attribute];

    protected bool IsDesirable(cellattr attribute) => GetWeight(attribute) > 0;

    protected void postFlag(cellattr attribute) => postFlag(attribute, GetWeight(attribute));

    protected void postFlag(cellattr attribute, int value)
    {
        hasFlags = true;
        weight += value;
        flags_encoded?.Add(new(attribute, value));
    }

    protected void AddWeightOf(cellmap.cellspec cell)
    {
        foreach (var attribute in CollectionsMarshal.AsSpan(cell.flag))
            postFlag(attribute);
    }

    /// <summary>Whether the enemies together could fell the card where it will stand. Always false without foresight.</summary>
    internal bool WouldBeAtRisk { get; private set; }

    /// <summary>Whether the card could strike the enemy leader or beat a soldier next turn, from where it will stand.</summary>
    protected bool HasTargetNextTurn { get; private set; }

    /// <summary>Weighs what the card could do and suffer on the cell in the coming turns.</summary>
    protected void AddFutureWeightOf(Position cell)
    {
        if (!HasForesight)
            return;
        foreach (var enemy in datum.Enemies)
        {
            if (!datum.Threatens(enemy, cell))
                continue;
            HasTargetNextTurn = true;
            postFlag(enemy.role == UNIT_ROLE.LEADER ? cellattr.E_BOSS_NEXT : cellattr.E_OTHER_NEXT);
        }
        WouldBeAtRisk = datum.GetDangerAt(cell) >= datum.GetHealthAt(cell);
        if (WouldBeAtRisk)
            postFlag(cellattr.MY_RISK);
    }

    protected string Text(string action) => $"{(disabled ? "# " : "")}[{datum.sdata.ID}#{datum.uid} {action}, {weight} ]";
}

/// <summary>One part of a candidate's weight.</summary>
public readonly record struct flagcode(cellattr k, int v)
{
    public override string ToString() => $"[{k}:{v}]";
}
