namespace staticdata;

/// <summary>An object on a cell, such as a fire or a fence.</summary>
public sealed class BoardObject : IStaticData
{
    public int ID; // 0 = nothing
    public string asset = "";
    public int damage; // column of FireTable.damage
    public string description = "";
    public int effect; // 1 fire, 2 holds the unit standing on it, 3 fence
    public string model = "";
    public string model_elapsed = ""; // model after it has been there for a while
    public int move; // 1 = units may enter
    public string name = "";
    public int player; // side that may enter; 2 = both
    public int ride; // 1 = may be replaced by another object
    public int ver;
}
