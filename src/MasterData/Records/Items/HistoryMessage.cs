namespace staticdata;

/// <summary>A text that says how an item was received.</summary>
public sealed class HistoryMessage : IStaticData
{
    public int ID; // how the item was received
    public string name = "";
    public int related_id;
    public int type;
}
