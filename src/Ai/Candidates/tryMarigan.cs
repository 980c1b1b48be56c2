namespace QaGameAI;

/// <summary>Exchange the cards of the opening hand that are too expensive for the first turns.</summary>
public sealed class tryMarigan(QaPlayer team) : genOPer
{
    const int MaxKeptCost = 2;

    public int weight => 2;
    public bool disabled => false;

    public void calcurateWeight(cellmap board)
    {
    }

    public OpBase getOPer() =>
        new OpMarigan(team.hand.Where(card => card.cost > MaxKeptCost).Select(card => card.uid), team.uid);

    public override string ToString() => $"[ MARIGAN {weight} ]";
}
