namespace QaGameAI;

/// <summary>End the turn, once nothing better is left.</summary>
public sealed class tryTurnEnd(QaPlayer team) : genOPer
{
    public int weight => -9999;
    public bool disabled => false;

    public void calcurateWeight(cellmap board)
    {
    }

    public OpBase getOPer() => new OpTurnEnd(team.uid);

    public override string ToString() => $"[ TURNEND {weight} ]";
}
