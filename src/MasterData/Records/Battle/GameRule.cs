namespace staticdata;

/// <summary>The turn limit of a battle, and the cards, points and formations that each side gets per turn.</summary>
public sealed class GameRule : IStaticData
{
    public int ID;
    public GameRule_first[] first = []; // the side that begins, by its turns; entry 0 is the opening hand, the last entry repeats
    public GameRule_returns returns = new();
    public GameRule_second[] second = []; // the other side
    public int turn; // turn limit
}

/// <summary>The cards, points and formations that a side gets in one of its turns.</summary>
public abstract class GameRule_turn
{
    public int draw; // cards drawn
    public int formation; // formations allowed
    public int pp; // points gained
}

public sealed class GameRule_first : GameRule_turn;

public sealed class GameRule_second : GameRule_turn;

public sealed class GameRule_returns
{
    public int back; // not 0: a unit at the far row steps back instead of breaking through
    public int draw;
    public int pp;
}
