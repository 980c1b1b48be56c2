namespace QaGameAI;

/// <summary>Leave a unit where it stands. It is never chosen; it only forbids the unit whatever weighs no more.</summary>
public sealed class tryStayHere(QaUnitParam unit, Valuemap valuemap) : abstractTryBoardLocator(unit, unit.pos, valuemap)
{
    bool? couldFell;

    /// <summary>Whether the unit could strike an enemy down from here, and stand.</summary>
    public bool CouldFellSomebody => couldFell ??= datum.CanFell(mayFall: false);

    public override void calcurateWeight(cellmap board)
    {
        postFlags(board.get(pos)!);
        postProspects(pos);
        disabled = true;
    }

    public override OpBase getOPer() => throw new InvalidOperationException("Staying is no operation.");

    public override string ToString() => Text($"STAYHERE ({pos}) ");
}
