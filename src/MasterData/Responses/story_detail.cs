namespace Morvesk;

/// <summary>The next step of a story stage.</summary>
public sealed class story_detail : IDataPool
{
    public int action_id;
    public int type;
    public item[] reward = [];
    public bool new_flag; // the stage was not cleared before
    public bool end_flag; // the stage has ended
    public battle_data battle_data = new();
}

/// <summary>The battle of a story step.</summary>
public sealed class battle_data : IDataPool
{
    public int ID;
}
