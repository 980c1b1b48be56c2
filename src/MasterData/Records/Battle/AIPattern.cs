namespace staticdata;

/// <summary>How a computer opponent chooses its weights: the first rule that applies decides.</summary>
public sealed class AIPattern : IStaticData
{
    public int ID;
    public AIPattern_rule[] rule = [];
}

public sealed class AIPattern_rule
{
    public int type; // 1 own leader's HP at least value, 2 at most; 3 the other leader's at least, 4 at most; 5 the other leader is card value; 6 ahead at the turn limit
    public int value;
    public int hand; // group of AIConfigHand
    public int board; // group of AIConfigboard
}
