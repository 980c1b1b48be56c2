namespace staticdata;

/// <summary>A text that the player sees, found by its key.</summary>
public abstract class TableText : IStaticData
{
    public int ID;
    public string message = "";
    public string message_eng = "";
    public string text_id = "";
}
