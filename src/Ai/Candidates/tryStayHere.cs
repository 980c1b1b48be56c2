namespace QaGameAI;

/// <summary>Leave a unit where it stands. Never chosen itself: it only rules out actions of the unit that weigh no more.</summary>
public sealed class tryStayHere(QaUnitParam unit, Valuemap valuemap) : abstractTryBoardLocator(unit, unit.pos, valuemap)
{
    bool? canKillSafely;

    public bool CanKillSafely => canKillSafely ??= datum.CanKillInMelee(allowDeath: false);

    public override void calcurateWeight(cellmap board)
    {
        AddWeightOf(board.get(pos)!);
        AddFutureWeightOf(pos);
        disabled = true;
    }

    public override OpBase getOPer() => throw new InvalidOperationException("Staying is not an operation.");

    public override string ToString() => Text($"STAYHERE ({pos}) ");
}
